namespace Brackenride;

/// <summary>Turns a bike that could be ridden into one that stands in the garage, without its rider. It sinks into its springs first.</summary>
public sealed class MenuBikeParts : Component
{
    /// <summary>Seconds until it stands for good, and at which it is kept from rocking.</summary>
    const float Settled = 2, FirstCalm = 0.05f, SecondCalm = 0.1f;

    /// <summary>What drives and sounds.</summary>
    public Component[] ComponentsToDisable = [];

    public Wheel[] Wheels = [];

    public Rigidbody OwnRb = null!;

    public void MakeIntoGarageBike()
    {
        foreach (var part in ComponentsToDisable) part.Enabled = false;
        GetComponentInChildren<CharacterHelper>()?.SceneObject.SetActive(false);
        OwnRb.Constraints = BodyFreeze.PositionX | BodyFreeze.PositionZ | BodyFreeze.RotationY | BodyFreeze.RotationZ;
        Tweens.Delay(FirstCalm, Calm).For(this);
        Tweens.Delay(SecondCalm, Calm).For(this);
        Tweens.Delay(Settled, StandStill).For(this);
    }

    void Calm()
    {
        OwnRb.AngularVelocity = Vector3.Zero;
        foreach (var wheel in Wheels) wheel.GetComponent<Rigidbody>()!.AngularVelocity = Vector3.Zero;
    }

    void StandStill()
    {
        OwnRb.IsKinematic = true;
        foreach (var wheel in Wheels)
        {
            wheel.GetComponent<Rigidbody>()!.IsKinematic = true;
            wheel.Enabled = false;
        }
    }
}
