namespace Brackenride;

/// <summary>Hears what happens to an ad on the screen.</summary>
public interface IAdListener
{
    void OnPaid(AdValue value);

    void OnImpression();

    void OnClicked();

    void OnOpened();

    void OnClosed();
}
