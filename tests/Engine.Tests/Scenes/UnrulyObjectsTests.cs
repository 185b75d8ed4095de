/*
 * Throws random actions at a crowd of objects and checks that their hooks still come in a valid
 * order. Crowd.Quarrel picks an action between frames, and Unruly components call Crowd.Meddle
 * from their hooks, which may start another quarrel inside the first. Unruly keeps track of its
 * own state and reports hooks out of turn to Crowd.Complaints. After each frame Crowd.Check
 * compares that state with the engine's.
 */
namespace Brackenride.Engine.Tests;

/// <summary>Objects that switch, move, make and destroy each other at the worst moments: from within each other's hooks.</summary>
public sealed class UnrulyObjectsTests : IDisposable
{
    /// <summary>
    /// DeepestQuarrel limits quarrels nested within hooks. MostObjects is compared with the number
    /// of components that ever joined, dead ones included, before a new object is made.
    /// </summary>
    const int Frames = 12, DeepestQuarrel = 4, MostObjects = 300;

    readonly HeadlessHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Whatever_objects_do_to_each_other_each_lives_one_orderly_life()
    {
        // The seed decides all the dice, so the one named in a failure can be run again by itself.
        for (var seed = 0; seed < 500; seed++)
        {
            var crowd = new Crowd(new Random(seed));
            for (var i = 0; i < Frames; i++)
            {
                crowd.Quarrel();
                _host.RunFrame();
                crowd.Check();
            }
            Assert.True(crowd.Complaints.Count == 0, $"With seed {seed}: {string.Join(", ", crowd.Complaints)}");
            // Clears the stage for the next seed. The copy is needed because destroying roots
            // changes the list.
            foreach (var root in Scenes.Persistent.Roots.ToArray()) root.DestroyNow();
        }
    }

    sealed class Crowd(Random dice)
    {
        readonly List<Unruly> _all = [];
        int _depth;

        public List<string> Complaints { get; } = [];

        public void Meddle()
        {
            // One call in six goes on to a quarrel, and none does at the depth limit; otherwise
            // hooks could set each other off without end.
            if (_depth == DeepestQuarrel || dice.Next(6) > 0) return;
            _depth++;
            Quarrel();
            _depth--;
        }

        public void Quarrel()
        {
            // Dead components stay in _all, so the living are picked out anew for each quarrel.
            var living = _all.FindAll(a => a.Exists());
            if (living.Count == 0 || dice.Next(4) == 0)
            {
                // Half of the new objects get a living parent if there is one, and a quarter begin
                // switched off.
                if (_all.Count < MostObjects)
                    Join(new SceneObject("new", living.Count > 0 && dice.Next(2) == 0 ? Any().Transform : null, active: dice.Next(4) > 0));
                return;
            }
            var one = Any();
            switch (dice.Next(9))
            {
                case 0: one.SceneObject.SetActive(dice.Next(2) == 0); break;
                case 1: one.Enabled = dice.Next(2) == 0; break;
                case 2: one.SceneObject.Destroy(); break;
                case 3: one.SceneObject.DestroyNow(); break;
                case 4: one.DestroyNow(); break;
                case 5: Join(one.SceneObject); break;
                case 6: one.Transform.SetParent(null); break;
                case 7: one.SceneObject.KeepAcrossLoads(); break;
                default:
                    var other = Any();
                    // Putting an object below its own descendant would close the hierarchy into a
                    // circle.
                    if (!other.Transform.IsChildOf(one.Transform)) one.Transform.SetParent(other.Transform);
                    break;
            }

            Unruly Any() => living[dice.Next(living.Count)];
        }

        public void Check()
        {
            foreach (var one in _all)
            {
                // Within a frame the two may differ for a moment, so this holds only between
                // frames. A component that is gone must be off.
                var shouldBeOn = one.Exists() && one.Enabled && one.SceneObject.IsActive;
                if (one.IsOn != shouldBeOn) Complaints.Add($"on is {one.IsOn} at the end of a frame");
            }
        }

        /// <summary>
        /// Crowd is set in the callback, since create may come right after it and already calls
        /// Crowd.Meddle.
        /// </summary>
        void Join(SceneObject target) => target.AddComponent<Unruly>(u =>
        {
            u.Crowd = this;
            _all.Add(u);
        });
    }

    sealed class Unruly : Component
    {
        bool _isCreated, _hasStarted, _isGone;

        public Crowd Crowd { get; set; } = null!;

        public bool IsOn { get; private set; }

        protected internal override void OnCreate()
        {
            Expect(!_isCreated, "create");
            // As in the other hooks, the state changes before Meddle: hooks set off from there are
            // judged by the new state.
            _isCreated = true;
            Crowd.Meddle();
        }

        protected internal override void OnEnable()
        {
            Expect(_isCreated && !IsOn, "enable");
            IsOn = true;
            Crowd.Meddle();
        }

        protected internal override void OnStart()
        {
            Expect(IsOn && !_hasStarted, "start");
            _hasStarted = true;
            Crowd.Meddle();
        }

        protected internal override void OnPhysicsStep() => Work("step");

        protected internal override void OnUpdate() => Work("update");

        protected internal override void OnDisable()
        {
            Expect(IsOn, "disable");
            IsOn = false;
            Crowd.Meddle();
        }

        protected internal override void OnDestroy()
        {
            // Destroy needs a disable before it if the component was on. _isGone is set after this
            // check, or destroy would report itself.
            Expect(_isCreated && !IsOn, "destroy");
            _isGone = true;
            Crowd.Meddle();
        }

        void Work(string hook)
        {
            // Neither a step nor an update may come before start, or while the object or a parent
            // is switched off.
            Expect(IsOn && _hasStarted && SceneObject.IsActive, hook);
            Crowd.Meddle();
        }

        void Expect(bool isInOrder, string hook)
        {
            // Once destroyed, a component may get no hook at all, so even one that fits its state
            // is reported.
            if (!isInOrder || _isGone) Crowd.Complaints.Add($"{hook} out of turn");
        }
    }
}
