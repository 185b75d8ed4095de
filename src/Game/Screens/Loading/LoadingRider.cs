namespace Brackenride;

/// <summary>The rider who is on his way to the player: he comes as far as the load has got.</summary>
public sealed class LoadingRider : Graphic
{
    /// <summary>Shares of the way between the page's sides that he starts and ends at.</summary>
    const float From = 0.13f, To = 0.78f;

    /// <summary>In units of the drawing: 200 a metre.</summary>
    const float Width = 420, Height = 364, AxleHeight = 300, RearAxle = 70, FrontAxle = 350, WheelRadius = 62;

    public Texture Rider = null!, Wheel = null!;

    /// <summary>Units a second at which the track passes by.</summary>
    public float Speed;

    protected override void Draw(Rectangle area)
    {
        if (!Rider.IsReady || !Wheel.IsReady) return;
        var size = area.Height / Height;
        var now = Time.PreciseRealNow;
        var place = new Vector2(area.X + area.Width * float.Lerp(From, To, LoadingScreenUI.Instance?.Progress ?? 0) - Width / 2 * size, area.Y);
        var turn = (float)(now * Speed / (WheelRadius * size) % MathF.Tau);
        DrawWheel(place + new Vector2(RearAxle, AxleHeight) * size, WheelRadius * size, turn);
        DrawWheel(place + new Vector2(FrontAxle, AxleHeight) * size, WheelRadius * size, turn);

        // The springs work.
        var bounce = 2.2f * MathF.Sin((float)(now * 7.1 % MathF.Tau)) + 1.4f * MathF.Sin((float)(now * 11.7 % MathF.Tau));
        Canvas2D.Image(Rider, new Rectangle(place.X, place.Y + bounce * size, Width * size, Height * size), Color);
    }

    void DrawWheel(Vector2 middle, float radius, float turn)
    {
        var outer = Canvas2D.Transform;
        Canvas2D.Transform = Matrix3x2.CreateRotation(turn) * Matrix3x2.CreateTranslation(middle) * outer;
        Canvas2D.Image(Wheel, new Rectangle(-radius, -radius, 2 * radius, 2 * radius), Color);
        Canvas2D.Transform = outer;
    }
}
