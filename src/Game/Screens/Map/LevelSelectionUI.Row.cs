namespace Brackenride;

// Where the levels lie on the map, and the few buttons that stand for all of them.
public sealed partial class LevelSelectionUI
{
    const float SecondsToScroll = 0.25f, KerbHeight = 10;

    public RectTransform normalLevelParent = null!, bonusLevelParent = null!;

    /// <summary>The rest of the map is only places: buttons that are scrolled out of sight go to the other end.</summary>
    public int poolSize = 20;

    public float DistanceBetweenLevelButtons = 20;

    /// <summary>Before the first level.</summary>
    public float startOfRectOffset = 150;

    /// <summary>Units by which bonus levels stand above the others.</summary>
    public float heightOfButton = 250;

    internal ScrollView Scroll = null!;

    /// <summary>The stones of the way, as far as the player may ride and beyond.</summary>
    internal Kerb Way = null!, WayAhead = null!;

    /// <summary>From left to right, each bonus button over the normal one.</summary>
    readonly List<LevelButton> _buttons = [], _bonusButtons = [];

    IReadOnlyList<LevelData> _levels = [];

    /// <summary>Of each of them, from the left end of the map.</summary>
    float[] _places = [];

    /// <summary>The level of the first button, counted from the left.</summary>
    int _first;

    float _goal, _speed, _timeLeft = -1;

    /// <summary>From one level to the next, where no chest stands.</summary>
    float SizeOfButton => DistanceBetweenLevelButtons + LevelCards.Width;

    /// <summary>Runs whenever the map has moved.</summary>
    public void OnScrollDone()
    {
        var middle = Scroll.Content.Size.X / 2 - Scroll.Content.AnchoredPosition.X;
        // One more at either side, so that keys can go on.
        var reach = Scroll.Rect().Size.X / 2 + SizeOfButton;
        while (_first > 0 && _places[_first] > middle - reach) MoveLevelButton(forward: false);
        while (_first + _buttons.Count < _levels.Count && _places[_first + _buttons.Count - 1] < middle + reach) MoveLevelButton(forward: true);
        for (var i = 0; i < _buttons.Count; i++)
        {
            var isSeen = MathF.Abs(_places[_first + i] - middle) < reach;
            _buttons[i].SetSeen(isSeen);
            _bonusButtons[i].SetSeen(isSeen);
        }
    }

    /// <summary>The cards are made while the menu loads, so that the map opens at once.</summary>
    internal void MakeButtons()
    {
        for (var i = 0; i < poolSize; i++)
        {
            _buttons.Add(LevelCards.Level(normalLevelParent, this));
            _bonusButtons.Add(LevelCards.Bonus(bonusLevelParent, this));
        }
    }

    void LayOut()
    {
        _levels = LevelDataManager.Instance.GetLevelDataAccordingToFilter(_currentFilter);
        _places = new float[_levels.Count];
        var place = startOfRectOffset;
        for (var i = 0; i < _levels.Count; i++)
        {
            _places[i] = place;
            place += SizeOfButton + (IsWhole ? LevelProgressUnlockSO.GetAdditionalPixelsBetweenLevels(i) : 0);
        }
        Scroll.Content.SizeDelta = Scroll.Content.SizeDelta with { X = place - SizeOfButton + startOfRectOffset };

        var needed = Math.Min(_buttons.Count, _levels.Count);
        _buttons.RemoveRange(needed, _buttons.Count - needed);
        _bonusButtons.RemoveRange(needed, _bonusButtons.Count - needed);
        _first = 0;
        for (var i = 0; i < needed; i++) PutButton(i, i);
    }

    /// <summary>Takes the buttons from one end to the other.</summary>
    void MoveLevelButton(bool forward)
    {
        var (from, to) = forward ? (0, _buttons.Count - 1) : (_buttons.Count - 1, 0);
        Rotate(_buttons);
        Rotate(_bonusButtons);
        _first += forward ? 1 : -1;
        PutButton(to, _first + to);

        void Rotate(List<LevelButton> buttons)
        {
            var moved = buttons[from];
            buttons.RemoveAt(from);
            buttons.Insert(to, moved);
        }
    }

    void PutButton(int index, int place)
    {
        Put(_buttons[index], _levels[place], 0);
        Put(_bonusButtons[index], LevelDataManager.Instance.BonusLevels[_levels[place].OrderNumber], heightOfButton);

        void Put(LevelButton button, LevelData? level, float height)
        {
            button.SceneObject.SetActive(level is not null);
            if (level is null) return;
            button.Rect().AnchoredPosition = new Vector2(_places[place], height);
            button.SetButton(level);
            button.HighLightButton(level.ID == IDofSelectedButton);
        }
    }

    /// <summary>The way is painted as far as the player may ride.</summary>
    void ShowWay()
    {
        var last = PlaceOfOrder(LevelDataManager.Instance.GetHighestOpenLevelNumber() + 1);
        Way.Left(0, last, KerbHeight);
        WayAhead.Left(last, PlaceOfOrder(int.MaxValue) - last, KerbHeight);
    }

    float PlaceOf(int id) => PlaceOfOrder(LevelDataManager.Instance.GetLevelOrderNumber(id));

    /// <summary>Of a level that the map doesn't show, it is that of the next one.</summary>
    float PlaceOfOrder(int number)
    {
        var i = 0;
        while (i < _levels.Count - 1 && _levels[i].OrderNumber < number) i++;
        return i < _places.Length ? _places[i] : 0;
    }

    /// <summary>Whether it can be seen from where the map stands.</summary>
    bool IsNear(int id) => MathF.Abs(Scroll.Content.Size.X / 2 - Scroll.Content.AnchoredPosition.X - PlaceOf(id)) < Scroll.Rect().Size.X / 2;

    LevelButton? ButtonOf(int id)
    {
        foreach (var button in _buttons)
            if (button.Index == id) return button;
        foreach (var button in _bonusButtons)
            if (button.Index == id && button.SceneObject.IsActive) return button;
        return null;
    }

    /// <summary>Brings a place of the map into the middle, or as near as its ends allow.</summary>
    void ScrollToAnchoredPosition(float place, bool delayed)
    {
        var content = Scroll.Content;
        var free = Math.Max(0, (content.Size.X - Scroll.Rect().Size.X) / 2);
        _goal = Math.Clamp(content.Size.X / 2 - place, -free, free);
        Scroll.Stop();
        if (delayed) (_timeLeft, _speed) = (SecondsToScroll, (_goal - content.AnchoredPosition.X) / SecondsToScroll);
        else EndScroll();
    }

    void Glide()
    {
        if (_timeLeft < 0) return;
        _timeLeft -= Time.RealDelta;
        if (_timeLeft <= 0) EndScroll();
        else Scroll.Content.AnchoredPosition += new Vector2(_speed * Time.RealDelta, 0);
    }

    void EndScroll()
    {
        _timeLeft = -1;
        Scroll.Content.AnchoredPosition = Scroll.Content.AnchoredPosition with { X = _goal };
        OnScrollDone();
    }
}
