namespace Brackenride;

static partial class Levels
{
    /// <summary>
    /// Air enough for somersaults, each time a little more, and solid ground below until the rider trusts himself. A long fall asks for one forwards.
    /// Only the last one goes over nothing at all, and onto a deck that ends: a somersault needs height, and whoever brings nothing but speed flies too far.
    /// </summary>
    static LevelRecipe Somersault => new(4)
    {
        Ride = () => new Course(TrackSupport.Scaffolding)
            .Drums().Fence(18).Flat(10).Sign(SignKind.Flip).Flat(10)
            .On(TrackSupport.Panels).WideView().Tabletop(lipAngle: 30)
            .On(TrackSupport.Scaffolding).Flat(10).CloseView()
            .Checkpoint().RollerCoaster().Crowd(ahead: 5)
            .Flat(8).Sign(SignKind.Flip).Flat(10)
            .On(TrackSupport.Panels).MoneyBox(above: 10, ahead: 21).WideView(lookDown: 2.5f).Tabletop(lipAngle: 38)
            .On(TrackSupport.Scaffolding).Flat(6).CloseView()
            .Gantry().Dip(angle: 16, depth: 3)
            .Flat(8)
            .On(TrackSupport.Panels).WideView(lookDown: 2.5f).Tabletop(lipAngle: 40, top: 14)
            .On(TrackSupport.Scaffolding).Flat(10).CloseView()
            .Checkpoint()
            .Climb(angle: 30, rise: 8).Flat(4)
            .On(TrackSupport.Brackets).Flat(7).WideView(lookDown: 1.5f).Ledge(drop: 2.6f, under: 7).MoneyBox(above: 0.3f, ahead: -5)
            .On(TrackSupport.Scaffolding).Flat(8).CloseView()
            .Rollers(count: 3, height: 1.4f, waveLength: 14)
            .Descent(angle: 20, fall: 5).Flat(10)
            .On(TrackSupport.Panels).WideView(lookDown: 2.5f).Tabletop(lipAngle: 42, top: 15)
            .On(TrackSupport.Scaffolding).Flat(12).CloseView()
            .Checkpoint()
            .Flat(10).Sign(SignKind.Flip).Flat(22)
            .On(TrackSupport.Panels).WideView(lookDown: 3).Kicker(lipAngle: 36, radius: 10).MoneyBox(above: 6, ahead: 12).Shout(ahead: 8)
            .Gap(length: 12, rise: -1.5f, landingAngle: 22)
            .On(TrackSupport.Girders).Straight(16).Flat(8).Kicker(lipAngle: 16, radius: 12).Gap(length: 9, rise: -1.5f, landingAngle: 14)
            .On(TrackSupport.Scaffolding).Straight(8).Flat(14).CloseView()
            .Finish(rollOut: 90),
    };
}
