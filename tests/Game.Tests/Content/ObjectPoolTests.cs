/*
 * Checks how ObjectPool shows its effects: explosions that it keeps and moves, flashes on parts,
 * and currency rewards on a page. The constructor needs the host first, then makes the pool with
 * its templates and lets 100 frames, or two seconds, pass before each test. Results are read from
 * the children that the effects add to the scene.
 */
namespace Brackenride.Tests;

public sealed class ObjectPoolTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly ObjectPool _pool;

    public ObjectPoolTests()
    {
        _pool = new SceneObject("effects").AddComponent<ObjectPool>(EffectTemplates.GiveTo);
        _host.RunFrames(100);
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Effects_are_reused_unless_they_are_needed_within_a_second()
    {
        var explosions = _pool.Transform.GetChild(0);

        _pool.SetExplosion(Vector3.UnitX);
        Assert.Equal(1, explosions.ChildCount);
        // After 25 frames, half a second, the first explosion is still in use, so a second is
        // made. After 100 more the first is free again and is moved to UnitZ.
        _host.RunFrames(25);
        _pool.SetExplosion(Vector3.UnitY);
        Assert.Equal(2, explosions.ChildCount);
        _host.RunFrames(100);
        _pool.SetExplosion(Vector3.UnitZ);

        Assert.Equal(2, explosions.ChildCount);
        Assert.Equal([Vector3.UnitZ, Vector3.UnitY], [explosions.GetChild(0).Position, explosions.GetChild(1).Position]);

        // Thirty requests at once leave ten objects: the pool stops growing there.
        for (var i = 0; i < 30; i++) _pool.SetExplosion(Vector3.Zero);
        Assert.Equal(10, explosions.ChildCount);
    }

    [Fact]
    public void A_flash_goes_by_itself_and_skips_parts_of_several_materials()
    {
        var part = new SceneObject("part").Transform;
        var painted = new Mesh();
        // Two submeshes make this a part of two materials, which gets no flash.
        painted.SetSubMeshes([0, 1, 2], [0, 2, 1]);

        _pool.ShowMeshFlashParticle(part, painted);
        Assert.Equal(0, part.ChildCount);

        _pool.ShowMeshFlashParticle(part, new Mesh());
        Assert.Equal(1, part.ChildCount);
        _host.RunFrames(260);
        Assert.Equal(0, part.ChildCount);
    }

    [Fact]
    public void A_flash_has_the_shape_of_its_part_however_that_is_stretched_or_mirrored()
    {
        var part = new SceneObject("part").Transform;
        part.LocalScale = new Vector3(-2, 3, 1);

        _pool.ShowMeshFlashParticle(part, new Mesh());

        var flash = part.GetChild(0).SceneObject.GetComponent<ParticleSystem>()!;
        // The flash is 5 % larger than its part on each axis and keeps the mirrored sign, so -2
        // becomes -2.1. Scale and start size are multiplied because together they give the shown
        // size.
        Assert.Equal(new Vector3(-2.1f, 3.15f, 1.05f), flash.Transform.LossyScale * flash.StartSizePerAxis, (a, b) => Vector3.Distance(a, b) < 1e-4f);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Money_that_was_won_is_shown_until_it_has_arrived_or_is_clicked_away(bool isClicked)
    {
        var page = UiObjects.NewCanvas("page").Rect;
        var finished = 0;

        _pool.ShowCurrencyReward(page, Currency.Gems, 3, "Reward", () => finished++);
        _host.RunFrames(10);
        Assert.Equal("+300", page.SceneObject.GetComponentInChildren<CurrencyRewardEffect>()!.RewardText.Value);
        if (isClicked) page.SceneObject.GetComponentInChildren<Button>()!.Click();
        else _host.RunFrames(200);
        // One more frame lets the removal of the effect take place before the children are
        // counted.
        _host.RunFrame();

        Assert.Equal((1, 0), (finished, page.ChildCount));
    }
}
