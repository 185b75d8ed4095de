/*
 * Checks that callbacks from a worker thread wait for the next frame, while those from the main
 * thread run at once.
 */
namespace Brackenride.Tests;

public sealed class MainThreadTests : IDisposable
{
    readonly HeadlessHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Callbacks_from_other_threads_run_in_order_in_the_next_frame_and_failures_stop_none()
    {
        MainThreadDispatcher.Bootstrap();
        var calls = new List<int>();
        var worker = new Thread(() =>
        {
            for (var i = 0; i < 10; i++)
            {
                // Each callback needs its own copy: sharing i, they would all add 10.
                var n = i;
                MainThreadDispatcher.EnqueueCallback(() =>
                {
                    calls.Add(n);
                    // Throwing after the number is added keeps 3 in the list, and 4 to 9 must
                    // still follow.
                    if (n == 3) throw new InvalidOperationException();
                });
            }
        });
        worker.Start();
        worker.Join();
        Assert.Empty(calls);

        _host.RunFrame();
        Assert.Equal(Enumerable.Range(0, 10), calls);
    }

    [Fact]
    public void A_callback_from_the_main_thread_runs_at_once_even_before_there_is_a_dispatcher()
    {
        var ran = false;
        MainThreadDispatcher.EnqueueCallback(() => ran = true);
        Assert.True(ran);
    }
}
