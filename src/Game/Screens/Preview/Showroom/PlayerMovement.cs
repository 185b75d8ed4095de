/*
 * Moves the motor twice a frame: first along the ground by the keys, then by the vertical speed
 * that gravity and jumps build up. The controller and groundCheck must be set before the first
 * update.
 */
namespace Brackenride;

/// <summary>Lets a visitor of the showroom walk about, run and jump.</summary>
public sealed class PlayerMovement : Component
{
    const float WalkingSpeed = 5, RunningSpeed = 10;

    /// <summary>Keeps him on the ground where it falls away.</summary>
    const float Footing = -2;

    readonly List<Collider> _touched = [];

    public CharacterMotor controller = null!;
    public float speed = WalkingSpeed;
    public float gravity = -9.18f;
    public float jumpHeight = 3;
    public Transform groundCheck = null!;
    public float groundDistance = 0.4f;
    public int groundMask = PhysicsWorld.AllLayers;

    public Vector3 velocity;

    public bool isGrounded { get; private set; }

    protected override void OnUpdate()
    {
        if (InputSystem.Keyboard is not { } keys) return;
        PhysicsWorld.OverlapSphere(groundCheck.Position, groundDistance, _touched, groundMask, includeTriggers: false);
        isGrounded = _touched.Count > 0;
        // Only a fall is reset. Just after a jump the sphere may still touch the ground, and the
        // upward speed must survive that.
        if (isGrounded && velocity.Y < 0) velocity.Y = Footing;

        speed = isGrounded && keys.IsPressed("leftShift") ? RunningSpeed : WalkingSpeed;
        controller.Move((Transform.Right * (keys["d"] - keys["a"]) + Transform.Forward * (keys["w"] - keys["s"])) * (speed * Time.Delta));

        // The speed that gravity uses up at jumpHeight: the root of 3 * 2 * 9.18, about 7.4.
        if (isGrounded && keys.WasPressed("space")) velocity.Y = MathF.Sqrt(jumpHeight * -2 * gravity);
        velocity.Y += gravity * Time.Delta;
        controller.Move(velocity * Time.Delta);
    }
}
