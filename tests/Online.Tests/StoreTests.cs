/*
 * Opens a second Store while the first is still inside a Write; the newcomer must start without
 * waiting and read the name as it was before, still empty.
 */
namespace Brackenride.Online.Tests;

public sealed class StoreTests
{
    [Fact]
    public void A_server_that_starts_waits_for_nobody_who_is_writing()
    {
        using var service = new TestService();
        service.Join("ann");

        service.Store.Write(db =>
        {
            db.Run($"update players set name = 'Ann'");
            using var other = new Store(service.Database);
            Assert.Equal("", other.Read(static reader => reader.Value<string>($"select name from players")));
            return true;
        });
    }
}
