using static Brackenride.EmptyClothes;

namespace Brackenride;

/// <summary>Photographs what riders wear, each thing once. Pictures can be shown before they are taken, and appear then.</summary>
public sealed class RunTimeSpriteHandler : Singleton<RunTimeSpriteHandler>
{
    static readonly Vector3 _helmetSide = new(0.8f, 0.16f, 0.85f);
    static readonly Vector3 _front = new(0.25f, 0.1f, 1), _back = new(-0.45f, 0.2f, -1);

    readonly Queue<(Sprite Picture, Action<Sprite> Callback)> _requests = [];

    /// <summary>For whoever shows something else until there is a picture.</summary>
    public void AddScreenshotRequest(SingleItemData item, Action<Sprite> callback)
    {
        if (GetSavedTexture(item) is not { } picture) return;
        if (IsTaken(picture)) callback(picture);
        else _requests.Enqueue((picture, callback));
    }

    /// <summary>Null for what is too plain for a picture.</summary>
    public Sprite? GetSavedTexture(SingleItemData item)
    {
        // The first item is what each rider brings along.
        var isOwn = item.ItemId == 0;
        var rider = CharacterMoveMenu.ShownRider;
        var look = isOwn ? RiderTemplates.OwnLookOf(rider) : item.Wear(new RiderLook());
        var name = isOwn ? $"{item.GetSpriteID()} of rider {rider}" : item.GetSpriteID();
        return item.EquipmentSlot switch
        {
            ItemEquipmentSlot.Head => Take(_helmetSide, RiderSlot.Head),
            // Some jerseys have their best side behind.
            ItemEquipmentSlot.Torso => Take(look.Jersey.Extra is JerseyExtra.Wings or JerseyExtra.Shell ? _back : _front, RiderSlot.Torso),
            ItemEquipmentSlot.Legs => Take(_front, RiderSlot.Legs),
            _ => None(),
        };

        Sprite? None()
        {
            Log.Info($"returning null for '{name}'");
            return null;
        }

        Sprite Take(Vector3 from, RiderSlot slot) =>
            PhotoStudio.instance.Take(name, from, root => AddPiece(root, RiderMeshes.Of(slot, look, ModelQuality.Full)),
                () => RiderMeshes.Of(slot, look, ModelQuality.Full));
    }

    protected override void OnUpdate()
    {
        while (_requests.TryPeek(out var request) && IsTaken(request.Picture))
        {
            _requests.Dequeue();
            request.Callback(request.Picture);
        }
    }

    /// <summary>Where nobody sees them, none is ever taken.</summary>
    static bool IsTaken(Sprite picture) => picture.Texture.IsDrawnByCamera || Host.Current is not { HasWindow: true };
}
