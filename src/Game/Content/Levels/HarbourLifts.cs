namespace Brackenride;

static partial class Levels
{
    /// <summary>
    /// Wait, then go. Lifts take the rider from the quays up to the cranes; the first one shows how, with solid boards before and behind it.
    /// Ferries swing from pier to pier and wait for nobody. Then a lift goes down instead of up, and whoever doesn't wait for it at all finds the money.
    /// </summary>
    static LevelRecipe HarbourLifts => new(25)
    {
        Ride = () => new Course(TrackSupport.Posts)
            .WindWheel(ahead: 30, aside: 75).WindWheel(ahead: 62, aside: 90).Flat(14)
            .Lift(rise: 4, seconds: 2, length: 8).Flat(14)
            .Islands(count: 3, length: 12, gap: 2).Flat(4)
            .Checkpoint().SittingBirds(ahead: 8).Flat(12)
            .Lift(rise: 6, seconds: 2.4f, length: 8).MoneyBox(above: 2.7f, ahead: 1).Flat(14)
            .WideView(lookDown: 1).Ledge(drop: 2.5f, landingAngle: 18).Straight(6).Flat(14).CloseView()
            .Checkpoint().Flat(12)
            .WideView().Shuttle(travel: 10, seconds: 3, length: 9, headStart: 2).CloseView().Flat(16)
            .Checkpoint().Flat(12)
            .MoneyBox(above: 0.4f, ahead: 14).WideView(lookDown: 2).Lift(rise: -5, seconds: 2, length: 8).Flat(16).CloseView()
            .On(TrackSupport.Panels).WideView().Kicker(lipAngle: 18, radius: 14)
            .Gap(length: 6, rise: -0.8f, landingAngle: 14)
            .On(TrackSupport.Posts).Straight(10).Flat(14).CloseView()
            .Checkpoint().Flat(12)
            .Lift(rise: 6, seconds: 2.2f, length: 8).Flat(12)
            .WideView().Shuttle(travel: 11, seconds: 3.5f, length: 14, headStart: 3).Flat(14).CloseView()
            .WideView(lookDown: 2).Ledge(drop: 2.5f, landingAngle: 20).MoneyBox(above: 2.2f, ahead: 6).Straight(10).Flat(16).CloseView()
            .Finish(rollOut: 60),
    };
}
