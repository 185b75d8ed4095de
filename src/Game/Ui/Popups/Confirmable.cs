namespace Brackenride;

/// <summary>A question to the player, or news for him: what a window says, its buttons, and what they do. Those that say the same count as the same.</summary>
public partial class Confirmable : IEquatable<Confirmable>
{
    /// <summary>Without any, the button isn't there.</summary>
    public ButtonArgs? RightBArgs { get; set; }

    public ButtonArgs? LeftBArgs { get; set; }

    public ButtonArgs? MiddleBArgs { get; set; }

    /// <summary>What the right button costs.</summary>
    public int Price { get; set; }

    public Currency UsedResource { get; set; }

    public string Title { get; set; } = "";

    public string Description { get; set; } = "";

    public Action? RightBCallback { get; set; }

    public Action? LeftBCallback { get; set; }

    public Action? MiddleBCallback { get; set; }

    public Action? CloseBCallback { get; set; }

    public Sprite? Sprite { get; set; }

    /// <summary>Another way to give the picture.</summary>
    public Texture? Texture { get; set; }

    public GenericPopupUI.Style WindowStyle { get; set; }

    public virtual bool Equals(Confirmable? other) =>
        ReferenceEquals(this, other) || (other is not null && (Title, Description) == (other.Title, other.Description));

    /// <summary>Takes the price and does what was asked for; false when the player can't pay.</summary>
    public virtual bool OnRightBClicked()
    {
        Log.Info($"[Confirmable] OnRightBClicked(), Price {(Price > 0 ? ">" : "<=")} 0");
        if (Price > 0)
        {
            if (!LocalDataManager.CanAfford(UsedResource, Price, flashNoResource: true)) return false;
            LocalDataManager.Instance.ModifyCurrency(-Price, UsedResource);
        }
        RightBCallback?.Invoke();
        return true;
    }

    public virtual void OnLeftBClicked() => LeftBCallback?.Invoke();

    public virtual void OnMiddleBClicked() => MiddleBCallback?.Invoke();

    public virtual void OnCloseBClicked() => CloseBCallback?.Invoke();

    public override bool Equals(object? other) => other is Confirmable confirmable && Equals(confirmable);

    public override int GetHashCode() => HashCode.Combine(Title, Description);

    public static bool operator ==(Confirmable? one, Confirmable? other) => one is null ? other is null : one.Equals(other);

    public static bool operator !=(Confirmable? one, Confirmable? other) => !(one == other);
}
