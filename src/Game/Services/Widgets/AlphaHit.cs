namespace Brackenride;

/// <summary>Beside an image: clicks go through where hardly anything is seen of it.</summary>
public sealed class AlphaHit : Component
{
    const float LeastOpacity = 0.1f;

    protected override void OnCreate() => GetComponent<Image>()!.LeastOpacityToCatch = LeastOpacity;
}
