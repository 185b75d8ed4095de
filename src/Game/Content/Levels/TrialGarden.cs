namespace Brackenride;

static partial class Levels
{
    /// <summary>
    /// No speed, all skill: what lies about on a farm, set up so that the nose has to come up in time. The jump key helps, pressed before it is needed.
    /// Whoever has learnt patience finds that the last row is faster flown than ridden.
    /// </summary>
    static LevelRecipe TrialGarden => new(231)
    {
        Ride = () => new Course(TrackSupport.Trestles)
            .Prop(PropKind.Bales, aside: -4).Flat(8).Step(0.38f).Flat(8)
            .Beams(count: 7).Flat(6)
            .Islands(count: 2, length: 10, gap: 3, drop: 0).Flat(6)
            .Step(0.6f).Flat(8)
            .Checkpoint().Flat(6)
            .WideView().Climb(angle: 55, rise: 6, footRadius: 5).Flat(7).CloseView()
            .WideView(lookDown: 1).Ledge(drop: 2.6f, under: 7).MoneyBox(above: 0.3f, ahead: -5).Flat(11).CloseView()
            .Pipes(count: 5).MoneyBox(above: 2.7f, ahead: -4).Flat(7)
            .Islands(count: 3, length: 10, gap: 3.2f, drop: -0.2f)
            .Checkpoint().Flat(7)
            .Step(0.7f).Flat(9)
            .WideView().Climb(angle: 60, rise: 7, footRadius: 5).Flat(7).CloseView()
            .WideView(lookDown: 1).Ledge(drop: 2).Flat(9).Ledge(drop: 2).Flat(10).CloseView()
            .Checkpoint().Flat(6)
            .SeeSaw(length: 8, pivot: 1.2f).Flat(4)
            .Step(0.45f).Drums().Flat(8)
            .Climb(angle: 60, rise: 6, footRadius: 5).Flat(8)
            .Islands(count: 4, length: 6, gap: 3.4f, drop: 0.5f).MoneyBox(above: 2.4f, ahead: -8).Flat(6)
            .Descent(angle: 24, fall: 4).Flat(8)
            .Finish(rollOut: 50),
    };
}
