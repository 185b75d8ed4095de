namespace Brackenride;

static partial class Levels
{
    /// <summary>
    /// Up through the town by its steepest lanes and its stairs, and down again over its roofs. Each wall is steeper than the one before.
    /// Low steps are ridden over by anybody; on the last ones it pays to lift the nose.
    /// </summary>
    static LevelRecipe Stairway => new(6)
    {
        Ride = () => new Course(TrackSupport.Scaffolding)
            .Flat(14)
            .Stairs(count: 4, height: 0.25f).Flat(4)
            .Climb(angle: 25, rise: 5).Flat(10)
            .WideView().Climb(angle: 35, rise: 6).Flat(8).CloseView()
            .Ledge(drop: 1.5f).Flat(14).SittingBirds(ahead: -5)
            .Checkpoint().Crowd(ahead: 2).Flat(6)
            .WideView().Climb(angle: 45, rise: 7, footRadius: 6).Flat(7).MoneyBox(above: 2.6f, ahead: -4).CloseView()
            .On(TrackSupport.Panels).WideView(lookDown: 1).Ledge(drop: 2.5f, landingAngle: 18).Straight(9).Flat(14).CloseView()
            .On(TrackSupport.Scaffolding).Climb(angle: 30, rise: 6).Flat(12)
            .Ledge(drop: 2).Flat(12).Ledge(drop: 2).Flat(14)
            .Checkpoint().Flat(6)
            .WideView().Climb(angle: 52, rise: 8, footRadius: 5).Flat(10).CloseView()
            .WideView(lookDown: 2).Ledge(drop: 3, landingAngle: 22).MoneyBox(above: 2.2f, ahead: 6).Straight(12).Flat(16).CloseView()
            .Stairs(count: 2, height: 0.5f, tread: 9).Flat(8)
            .WideView(lookDown: 1).Ledge(drop: 2.5f, landingAngle: 20).Straight(10).Flat(14).CloseView()
            .Finish(rollOut: 60),
    };
}
