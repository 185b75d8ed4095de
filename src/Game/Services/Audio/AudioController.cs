namespace Brackenride;

/// <summary>The sounds that pages of the services share. Each may be missing.</summary>
public sealed class AudioController : ResourceSOManager<AudioController>
{
    public PlayAudioChannelSO? BGM, BGMMenu, clickAud, pop, coin, noMoneySound;

    public void PlayBGM() => BGM?.Play();

    public void StopBGM() => BGM?.Stop();

    public void PlayBGMMenu() => BGMMenu?.Play();

    public void StopBGMMenu() => BGMMenu?.Stop();

    public void PlayClickSound() => clickAud?.Play();

    public void PlayPop() => pop?.Play();

    public void PlayCoin() => coin?.Play();

    public void NoMoneySound() => noMoneySound?.Play();
}
