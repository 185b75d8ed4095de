namespace Brackenride;

static partial class Levels
{
    /// <summary>Slow is quick: the first see-saw lies over solid ground and forgives everything, the later ones throw whoever can't wait.</summary>
    static LevelRecipe SeeSaws => new(7)
    {
        Ride = () => new Course(TrackSupport.Trestles)
            .Conveyor(length: 22).Flat(12)
            .SeeSaw(length: 8, pivot: 0.8f).Flat(10)
            .SeeSaw(length: 8, pivot: 1).MoneyBox(above: 2.4f, ahead: -3).Flat(8)
            .Climb(angle: 20, rise: 4).Flat(4).Descent(angle: 16, fall: 4).Flat(8)
            .Checkpoint().Flat(8)
            .SeeSaw(length: 10, pivot: 1.2f).Flat(3).Islands(count: 3, length: 7, gap: 3.5f, drop: 1.9f).Flat(14)
            .On(TrackSupport.Panels).WideView().Kicker(lipAngle: 16, radius: 14)
            .Gap(length: 5, rise: -0.5f, landingAngle: 12)
            .On(TrackSupport.Girders).Straight(9).Flat(12).CloseView()
            .Checkpoint().Flat(6)
            .On(TrackSupport.Trestles).Climb(angle: 30, rise: 6).Flat(4).CratePile(ahead: 4, rows: 2).Flat(10)
            .SeeSaw(length: 10, pivot: 1.2f).Flat(2).SeeSaw(length: 10, pivot: 1.2f).Flat(6)
            .Checkpoint().Flat(10)
            .WideView(lookDown: 1).Ledge(drop: 2.5f, landingAngle: 20).Straight(6).MoneyBox(above: 2.9f, ahead: -4).Flat(14).CloseView()
            .SeeSaw(length: 12, pivot: 1.6f).Flat(16)
            .Finish(rollOut: 60),
    };
}
