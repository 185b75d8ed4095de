/*
 * Checks the easing functions, the Easter week and the seeded random numbers against values worked
 * out beforehand. The first three tests go through the whole Ease enum, so a new kind is tested as
 * soon as it is added.
 */
namespace Brackenride.Tests;

public sealed class NumbersTests
{
    [Fact]
    public void Every_movement_starts_at_its_start_and_ends_at_its_end()
    {
        // Times outside 0 to 1 are held at the ends: -0.5 gives 0 and 1.5 gives 1.
        foreach (var ease in Enum.GetValues<EasingFunction.Ease>())
        {
            // The exponential kinds stop just short of it.
            Assert.Equal(0, EasingFunction.Ease01(ease, -0.5f), 0.001f);
            Assert.Equal(1, EasingFunction.Ease01(ease, 1.5f), 0.001f);
        }
    }

    [Fact]
    public void Movements_have_no_jumps()
    {
        foreach (var ease in Enum.GetValues<EasingFunction.Ease>())
            for (var t = 0; t < 1000; t++)
                Assert.InRange(Math.Abs(EasingFunction.Ease01(ease, (t + 1) / 1000f) - EasingFunction.Ease01(ease, t / 1000f)), 0, 0.05f);
    }

    [Fact]
    public void Each_movement_knows_its_speed()
    {
        foreach (var ease in Enum.GetValues<EasingFunction.Ease>())
            // Not at the bounces, where the speed turns round.
            foreach (var t in new[] { 0.13f, 0.42f, 0.61f, 0.87f })
            {
                var function = EasingFunction.GetEasingFunction(ease)!;
                // The slope is measured across 0.002 around t. From -1 to 3 the span is 4, so a
                // derivative that ignored the span would be off by that factor.
                var measured = (function(-1, 3, t + 0.001f) - function(-1, 3, t - 0.001f)) / 0.002f;
                Assert.True(Math.Abs(measured - EasingFunction.GetEasingFunctionDerivative(ease)!(-1, 3, t)) < 0.03f, $"{ease} at {t}");
            }
    }

    /// <summary>
    /// The values follow from the formulas: 0.5² = 0.25 for EaseInQuad, 1 - 0.5⁴ = 0.9375 for
    /// EaseOutQuart. EaseInBack and EaseInElastic are still below their start here. The undefined
    /// kind 99 gives 0.5, as Linear does.
    /// </summary>
    [Theory]
    [InlineData(EasingFunction.Ease.EaseInQuad, 0.25f)]
    [InlineData(EasingFunction.Ease.EaseOutQuart, 0.9375f)]
    [InlineData(EasingFunction.Ease.EaseInOutCubic, 0.5f)]
    [InlineData(EasingFunction.Ease.EaseInSine, 0.29289f)]
    [InlineData(EasingFunction.Ease.EaseOutBounce, 0.765625f)]
    [InlineData(EasingFunction.Ease.EaseInBack, -0.0877f)]
    [InlineData(EasingFunction.Ease.EaseInElastic, -0.015625f)]
    [InlineData(EasingFunction.Ease.Linear, 0.5f)]
    [InlineData((EasingFunction.Ease)99, 0.5f)]
    public void Half_way_each_movement_is_where_its_kind_says(EasingFunction.Ease ease, float value) =>
        Assert.Equal(value, EasingFunction.Ease01(ease, 0.5f), 0.0001f);

    /// <summary>
    /// Both Sundays count, which makes eight days: in 2025 from 13 to 20 April, but not the 12th or
    /// 21st. 2038 has the latest date Easter can fall on.
    /// </summary>
    [Theory]
    [InlineData(2025, 4, 20)]
    [InlineData(2026, 4, 5)]
    [InlineData(2035, 3, 25)]
    [InlineData(2038, 4, 25)]
    [InlineData(2049, 4, 18)]
    [InlineData(2076, 4, 19)]
    [InlineData(2099, 4, 12)]
    public void Easter_week_runs_from_palm_sunday_to_easter_sunday(int year, int month, int day)
    {
        var sunday = new DateTime(year, month, day);
        Assert.True(EasterWeekProvider.IsEasterWeek(year, sunday));
        Assert.True(EasterWeekProvider.IsEasterWeek(year, sunday.AddDays(-7)));
        Assert.False(EasterWeekProvider.IsEasterWeek(year, sunday.AddDays(1)));
        Assert.False(EasterWeekProvider.IsEasterWeek(year, sunday.AddDays(-8)));
    }

    [Fact]
    public void The_same_seed_throws_the_same_numbers()
    {
        var dice = new DeterministicRandomNumberGenerator(0);
        Assert.Equal(1013904223, dice.Next());
        // Each number is the last one times 1664525 plus 1013904223, modulo 2^32, so seed 0 gives
        // the addend itself first. The L keeps the product in 64 bits.
        Assert.Equal((1664525 * 1013904223L + 1013904223) % (1L << 32), dice.Next());

        // 3 is the remainder of 1013904223 divided by 10, and 0.23606797 is the same number
        // divided by 2^32.
        Assert.Equal(3, new DeterministicRandomNumberGenerator(0).NextInt(0, 10));
        Assert.Equal(0.23606797f, new DeterministicRandomNumberGenerator(0).NextFloat(), 1e-6f);
    }

    [Fact]
    public void A_refused_throw_leaves_the_dice_as_they_were()
    {
        var dice = new DeterministicRandomNumberGenerator(7);
        // The upper bound is excluded, so equal bounds leave nothing to choose from. They are
        // refused before the state moves on, which the comparison with a fresh generator shows.
        Assert.Throws<ArgumentException>(() => dice.NextInt(5, 5));
        Assert.Throws<ArgumentException>(() => dice.NextFloat(1, 1));

        Assert.Equal(new DeterministicRandomNumberGenerator(7).Next(), dice.Next());
        Assert.InRange(dice.NextInt(int.MinValue, int.MaxValue), int.MinValue, int.MaxValue - 1);
    }
}
