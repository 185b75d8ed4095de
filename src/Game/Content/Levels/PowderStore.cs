namespace Brackenride;

static partial class Levels
{
    /// <summary>Not too short, not too far: behind every landing hang kegs that forgive nobody. Whoever looks where he lands never meets one.</summary>
    static LevelRecipe PowderStore => new(157)
    {
        Ride = () => new Course(TrackSupport.Trestles)
            .Flat(10).Cannon().Flat(16)
            .On(TrackSupport.Panels).WideView().Kicker(lipAngle: 18, radius: 14)
            .Gap(length: 8, rise: -0.8f, landingAngle: 15)
            .On(TrackSupport.Girders).Straight(12).Flat(14).HangingBarrel(ahead: -6).CloseView()
            .On(TrackSupport.Trestles).Flat(16)
            .On(TrackSupport.Panels).WideView().Kicker(lipAngle: 20, radius: 14).MoneyBox(above: 3.6f, ahead: 8)
            .Gap(length: 10, rise: -1, landingAngle: 17)
            .On(TrackSupport.Girders).Straight(14).Flat(14).HangingBarrel(ahead: -5).CloseView()
            .Checkpoint().Flat(10)
            .On(TrackSupport.Trestles).Climb(angle: 24, rise: 5).Flat(4).Descent(angle: 18, fall: 5).Blast(ahead: 8).Flat(24)
            .On(TrackSupport.Panels).WideView().Kicker(lipAngle: 24, radius: 13)
            .Gap(length: 8, rise: 0.6f)
            .On(TrackSupport.Chains).Flat(22).CloseView()
            .Ledge(drop: 1.5f, landingAngle: 14).On(TrackSupport.Trestles).Straight(6).Flat(14)
            .Checkpoint().Shelter().Flat(28)
            .On(TrackSupport.Panels).WideView().Kicker(lipAngle: 20, radius: 14).MoneyBox(above: 4, ahead: 9)
            .Gap(length: 12, rise: -1.5f, landingAngle: 19)
            .On(TrackSupport.Girders).Straight(16).Flat(16).HangingBarrel(ahead: -5).CloseView()
            .On(TrackSupport.Trestles).Climb(angle: 32, rise: 6).Flat(10)
            .WideView(lookDown: 1).Ledge(drop: 2.5f, landingAngle: 20).MoneyBox(above: 2, ahead: 6).Straight(10).Flat(16).CloseView()
            .Checkpoint().Flat(30)
            .On(TrackSupport.Panels).WideView(lookDown: 1).Kicker(lipAngle: 21, radius: 14)
            .Gap(length: 13, rise: -2, landingAngle: 20)
            .On(TrackSupport.Girders).Straight(18).Flat(18).HangingBarrel(ahead: -6).CloseView()
            .Finish(rollOut: 80),
    };
}
