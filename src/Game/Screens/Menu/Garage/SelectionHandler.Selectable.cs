namespace Brackenride;

public sealed partial class SelectionHandler
{
    /// <summary>Lies unseen over something in the garage, wherever that stands in the picture, so that pointer, keys and pad can pick it.</summary>
    public sealed class Selectable : Component, IDragHandler
    {
        public Button button = null!;
        public SelectionType type;

        /// <summary>Shown while it is selected or pointed at.</summary>
        public SceneObject SelectionEffect = null!;

        /// <summary>The thing itself, and the room that it takes there.</summary>
        internal Transform Followed = null!;
        internal Bounds Room;

        public enum SelectionType { Character = 0, Bike = 1 }

        public bool isSelected { get; private set; }

        MainMenuState Destination => type switch
        {
            SelectionType.Character => MainMenuState.CustomizeCharacter,
            SelectionType.Bike => MainMenuState.CustomizeBike,
            _ => throw new InvalidOperationException("unknown type: " + type),
        };

        /// <summary>By mouse or finger.</summary>
        internal bool IsPointedAt => button.State is SelectableState.Highlighted or SelectableState.Pressed;

        public void OnSelected() => SelectionEffect.SetActive(isSelected = true);

        public void OnDeSelected() => SelectionEffect.SetActive(isSelected = false);

        public void OnSelectFromUI() => Instance?.OnSelectedChanged(this);

        public void OnSelectionAgreed()
        {
            if (MainMenuUI.Instance is { state: MainMenuState.Garage } menu) menu.SetMainMenuState(Destination);
        }

        /// <summary>Whoever pulls at it turns the picture, and picks nothing.</summary>
        public void OnDrag(PointerEvent pointer) { }

        protected override void OnCreate()
        {
            button.Clicked.Add(OnSelectionAgreed);
            button.StateChanged += OnStateChanged;
        }

        /// <summary>Only what the player can change is picked.</summary>
        protected override void OnEnable() => button.IsInteractable = MainMenuUI.Instance?.HasScreen(Destination) == true;

        protected override void OnDisable() => OnDeSelected();

        /// <summary>The camera glides, and the window changes its shape.</summary>
        protected override void OnLateUpdate()
        {
            if (IsPointedAt) Feel.PointAt(button);
            if (Camera.Main is not { } camera) return;
            Vector2 least = new(float.MaxValue), most = new(float.MinValue);
            for (var corner = 0; corner < 8; corner++)
            {
                var place = new Vector3((corner & 1) == 0 ? Room.Min.X : Room.Max.X, (corner & 2) == 0 ? Room.Min.Y : Room.Max.Y,
                    (corner & 4) == 0 ? Room.Min.Z : Room.Max.Z);
                var seen = camera.WorldToScreen(Followed.TransformPoint(place));
                if (seen.Z <= 0) return;
                (least, most) = (Vector2.Min(least, new(seen.X, seen.Y)), Vector2.Max(most, new(seen.X, seen.Y)));
            }
            var rect = this.Rect();
            rect.SizeDelta = (most - least) / GetComponentInParent<Canvas>()!.Scale;
            rect.Position = new Vector3((least + most) / 2, 0);
        }

        void OnStateChanged(SelectableState state)
        {
            var isMeant = state is SelectableState.Highlighted or SelectableState.Selected or SelectableState.Pressed;
            if (isMeant) OnSelectFromUI();
            else if (isSelected) Instance?.OnSelectedChanged(null);
        }
    }
}
