namespace Brackenride;

static partial class Levels
{
    /// <summary>
    /// Boulders wait over the street, and each one drops behind whoever passes below. They roll faster and faster. Who dares to turn back below
    /// the ledge lets one roll over his head. The last one drops ahead: now it is the rider who chases, and he had better not catch up.
    /// </summary>
    static LevelRecipe TheChase => new(233)
    {
        Hour = Hour.Dusk,
        Ride = () => new Course(TrackSupport.Scaffolding)
            .Flat(12).Sign(SignKind.Gas).Flat(8)
            .WideView(farther: 8, ahead: -3).Boulder(speed: 50, early: 4).Flat(18)
            .Rollers(count: 3, height: 0.5f, waveLength: 9).Flat(5)
            .Stairs(count: 4, height: 0.2f).Flat(10)
            .Descent(angle: 14, fall: 4).Flat(4).CloseView().Flat(8)
            .On(TrackSupport.Panels).WideView().Kicker(lipAngle: 18, radius: 14)
            .Gap(length: 7, rise: -0.8f, landingAngle: 14)
            .On(TrackSupport.Girders).Straight(9).Flat(8).CloseView()
            .Checkpoint().Flat(12)
            .On(TrackSupport.Scaffolding).WideView(farther: 8, ahead: -3).Boulder(speed: 60, early: 4).Flat(20)
            .Islands(count: 3, length: 12, gap: 2.5f, drop: 0.6f).Flat(6)
            .Climb(angle: 22, rise: 4).Flat(4).Descent(angle: 18, fall: 5).Flat(10)
            .Rollers(count: 2, height: 0.7f, waveLength: 9).CloseView().Flat(6)
            .FallingBridge(length: 22, speed: 38).Flat(6)
            .Checkpoint().Flat(14)
            .WideView(farther: 8, ahead: -3).Boulder(speed: 67, early: 4).Flat(24)
            .Step(0.28f).Flat(12).Ledge(drop: 2.5f, under: 7).MoneyBox(above: 0.3f, ahead: -5).Flat(20)
            .On(TrackSupport.Panels).Kicker(lipAngle: 14, radius: 14).Gap(length: 4, rise: -0.5f, landingAngle: 10)
            .On(TrackSupport.Scaffolding).Straight(8).CloseView().Flat(22)
            .On(TrackSupport.Panels).WideView().Kicker(lipAngle: 22, radius: 14).MoneyBox(above: 4, ahead: 9)
            .Gap(length: 11, rise: -1.5f, landingAngle: 18)
            .On(TrackSupport.Girders).Straight(13).Flat(10).CloseView()
            .On(TrackSupport.Scaffolding).Climb(angle: 46, rise: 9, footRadius: 6).Flat(9)
            .Checkpoint().Flat(6)
            .On(TrackSupport.Scaffolding).WideView(ahead: 5).Flat(44).Boulder(speed: 72, early: 42).Flat(40)
            .Rollers(count: 3, height: 0.5f, waveLength: 12).Flat(32)
            .On(TrackSupport.Panels).Kicker(lipAngle: 24, radius: 14).MoneyBox(above: 5, ahead: 12).Shout(ahead: 8)
            .Gap(length: 15, rise: -2.5f, landingAngle: 22)
            .On(TrackSupport.Girders).Straight(20).Flat(20).CloseView()
            .Finish(rollOut: 90),
    };
}
