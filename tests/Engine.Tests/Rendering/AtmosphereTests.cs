/*
 * Checks that changes to the current atmosphere do not stick to the object it was set from, and
 * that the fog formulas give the expected amounts.
 */
namespace Brackenride.Engine.Tests;

public sealed class AtmosphereTests
{
    [Fact]
    public void Fog_that_a_zone_brings_goes_with_its_level()
    {
        using var host = new HeadlessHost();
        var forest = new Atmosphere();
        Atmosphere.Current = forest;
        Atmosphere.Current.Fog = new Fog(FogMode.Linear, Vector3.One, Start: 10, End: 30);
        Atmosphere.Current.AmbientSky = Vector3.Zero;

        // Setting the same object again must undo both changes, so they may not have been written
        // into it.
        Atmosphere.Current = forest;

        Assert.Equal(new Atmosphere().AmbientSky, Atmosphere.Current.AmbientSky);
        Assert.Equal(FogMode.None, Atmosphere.Current.Fog.Mode);
    }

    /// <summary>
    /// Linear: (25 - 10) / (40 - 10) = 0.5. Exponential: 1 - e^(-0.02 * 50) = 0.632. Squared: 1 -
    /// e^(-(0.02 * 25)^2) = 0.221.
    /// </summary>
    [Theory]
    [InlineData(FogMode.None, 1000, 0)]
    [InlineData(FogMode.Linear, 10, 0)]
    [InlineData(FogMode.Linear, 25, 0.5f)]
    [InlineData(FogMode.Linear, 90, 1)]
    [InlineData(FogMode.Exponential, 50, 0.632f)]
    [InlineData(FogMode.ExponentialSquared, 25, 0.221f)]
    public void Fog_thickens_with_the_distance(FogMode mode, float distance, float amount) =>
        Assert.Equal(amount, new Fog(mode, Vector3.One, Start: 10, End: 40, Density: 0.02f).At(distance), 1e-3f);
}
