namespace Brackenride;

/// <summary>A star that a ride has won. When it has come down, it lets the next one come.</summary>
public sealed class GameWonStar : Component
{
    const float Seconds = 0.35f, LandsAfter = 0.2f;

    /// <summary>Half a tone for each star: together they climb.</summary>
    const float Interval = 1.122f;

    static readonly AnimationClip _appear = new AnimationClip("appear", Seconds)
        .Scale((0, 1.8f), (LandsAfter, 0.94f), (Seconds, 1)).Alpha((0, 0), (0.1f, 1))
        .Call<GameWonStar>(LandsAfter, static s => s.OnGameStarAppearFinished())
        .AtEnd<GameWonStar>(static s => s.LaunchNextStar());

    static readonly AnimationClip _empty = new AnimationClip("empty").Alpha((0, 0));

    public Animator OwnAnim = null!;
    public ParticleSystem expParticles = null!;

    /// <summary>From 0.</summary>
    internal int Index;
    internal RideResult Result = null!;

    /// <summary>The trigger that lets a star appear.</summary>
    internal static string AppearTrigger(int index) => index == 0 ? "appear" : "appear" + Helpers.FormatTimeValue(index + 1);

    public void OnGameStarAppearFinished()
    {
        StartExpParticles();
        SoundController.Instance?.PlayRecieveRewardSound(MathF.Pow(Interval, Index * 2));
        Result.OnGameStarGainFinished();
    }

    public void LaunchNextStar() => Result.StartNextStar();

    public void StartExpParticles() => expParticles.Play();

    internal static void AddMoves(Animator animator, int index)
    {
        animator.IsInRealTime = true;
        animator.AddClips(_empty).SetClip(AppearTrigger(index), _appear);
    }
}
