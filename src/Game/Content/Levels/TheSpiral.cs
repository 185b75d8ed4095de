namespace Brackenride;

static partial class Levels
{
    /// <summary>
    /// Round and round a lighthouse, and a storey higher each time: what was just ridden lies below, what comes is seen across.
    /// All the height is given back in one fall, and whoever leaps into it is thrown against its far side.
    /// </summary>
    static LevelRecipe TheSpiral => new(27)
    {
        Ride = () => new Course(TrackSupport.Trestles)
            .Flat(4)
            .Prop(PropKind.Lighthouse, aside: -21, size: 1.3f)
            .SpiralLeft(quarters: 6, radius: 24)
            .Flat(8).Climb(angle: 18, rise: 4).Flat(6)
            .Stairs(count: 4, height: 0.22f).Flat(8).MoneyBox(above: 2.4f, ahead: -16)
            .On(_pier).Climb(angle: 24, rise: 5).Flat(8)
            .Checkpoint().Flat(14)
            .On(TrackSupport.Panels).WideView().Kicker(lipAngle: 18, radius: 14)
            .Gap(length: 6, rise: -0.6f, landingAngle: 12)
            .On(TrackSupport.Girders).Straight(8).Flat(6).CloseView()
            .On(_pier).Climb(angle: 30, rise: 6).Flat(10)
            .Islands(count: 4, length: 11, gap: 2.5f, drop: 0.8f).Flat(10)
            .Checkpoint().Flat(18)
            .On(TrackSupport.Panels).WideView().Kicker(lipAngle: 22, radius: 14)
            .SecondWay(ahead: 13, rise: 0.9f, balcony => balcony.On(TrackSupport.Brackets).Flat(16).MoneyBox(above: 0.6f, ahead: -2))
            .Gap(length: 8, rise: -2.6f, landingAngle: 20)
            .On(TrackSupport.Girders).Straight(7).Flat(10)
            .On(_pier).Climb(angle: 36, rise: 6).Flat(16).CloseView()
            .Climb(angle: 40, rise: 7).Flat(10)
            .Rollers(count: 4, height: 0.8f, waveLength: 10).Flat(8)
            .Checkpoint()
            .RoundTheTurn()
            .Sign(SignKind.Drop).Flat(8)
            .WideView(lookDown: 3).Descent(angle: 32, fall: 19, crestRadius: 8, footRadius: 16)
            .On(TrackSupport.Panels).Climb(angle: 42, rise: 9, footRadius: 6).Flat(3).CloseView()
            .WideView(lookDown: 2).MoneyBox(above: 0.6f, ahead: 4).Gap(length: 9, rise: -3.5f, landingAngle: 24)
            .On(TrackSupport.Trestles).Straight(22).Flat(20).CloseView()
            .Finish(rollOut: 90),
    };
}
