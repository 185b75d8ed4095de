namespace Brackenride;

static partial class Levels
{
    /// <summary>
    /// Trust the ramp: each gap is wider than the one before, and each ramp carries whoever keeps his speed. Then one comes that throws too far:
    /// the deck behind it is short, and it ends with the ramp for the widest gap.
    /// </summary>
    static LevelRecipe SmallGaps => new(2)
    {
        Ride = () => new Course(TrackSupport.Trestles)
            .Flat(10).Sign(SignKind.Ramp).Flat(8)
            .On(TrackSupport.Panels).Kicker(lipAngle: 14, radius: 14)
            .Gap(length: 3, rise: -0.4f, landingAngle: 10)
            .On(TrackSupport.Girders).Straight(8).Flat(10)
            .On(TrackSupport.Trestles).Flat(8)
            .On(TrackSupport.Panels).Kicker(lipAngle: 15, radius: 14).MoneyBox(above: 2.7f, ahead: 6)
            .Gap(length: 4, rise: -0.5f, landingAngle: 12)
            .On(TrackSupport.Girders).Straight(10).Flat(8)
            .Checkpoint()
            .On(TrackSupport.Trestles).Flat(12)
            .Hill(angle: 14, rise: 4, top: 4)
            .Flat(23)
            .On(TrackSupport.Panels).WideView().Kicker(lipAngle: 17, radius: 14)
            .Gap(length: 6, rise: -0.6f, landingAngle: 14)
            .On(TrackSupport.Girders).Straight(10).Flat(12).CloseView()
            .Checkpoint()
            .On(TrackSupport.Trestles).Flat(4)
            .Climb(angle: 26, rise: 5).Flat(3)
            .On(TrackSupport.Brackets).WideView(lookDown: 1.5f).Flat(7).Ledge(drop: 2.5f, under: 7).MoneyBox(above: 0.3f, ahead: -5)
            .On(TrackSupport.Trestles).Flat(30).CloseView()
            .On(TrackSupport.Panels).WideView(lookDown: 1).Kicker(lipAngle: 18, radius: 14)
            .Gap(length: 7, rise: -1.5f, landingAngle: 20)
            .On(TrackSupport.Trestles).Straight(12).Flat(10).CloseView()
            .Flat(4).Climb(angle: 34, rise: 8).Flat(4).Descent(angle: 20, fall: 7).Flat(10)
            .Checkpoint()
            .Flat(8).Sign(SignKind.Slow).Flat(14)
            .On(TrackSupport.Panels).WideView().Kicker(lipAngle: 18, radius: 14)
            .Gap(length: 5, rise: 0, landingAngle: 6)
            .On(new TrackMake(TrackSupport.Chains) { HasEndStrips = true }).Straight(6)
            .Flat(10).Kicker(lipAngle: 18, radius: 14).MoneyBox(above: 3.4f, ahead: 9)
            .Gap(length: 8, rise: -1, landingAngle: 16)
            .On(TrackSupport.Girders).Straight(14).Flat(16).CloseView(early: 6)
            .On(TrackSupport.Trestles).Flat(10)
            .Finish(rollOut: 90),
    };
}
