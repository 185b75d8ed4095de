namespace Brackenride.Tests;

public sealed class SingletonTests : IDisposable
{
    readonly HeadlessHost _host = new();

    public void Dispose() => _host.Dispose();

    sealed class Director : Singleton<Director>;

    sealed class Clerk : SingletonMono<Clerk>
    {
        public int Inits;
        protected override void Init() => Inits++;
    }

    [Fact]
    public void The_first_singleton_stays_registered_when_a_duplicate_leaves()
    {
        var first = new SceneObject("first").AddComponent<Director>();
        var second = new SceneObject("second").AddComponent<Director>();
        _host.RunFrame();

        Assert.False(second.IsAlive());
        Assert.Same(first, Director.Instance);

        first.SceneObject.DestroyNow();
        Assert.Null(Director.Instance);
    }

    [Fact]
    public void A_lazy_singleton_is_made_once_and_again_after_its_end()
    {
        var clerk = Clerk.instance;
        Assert.Equal(nameof(Clerk), clerk.SceneObject.Name);
        Assert.Equal(1, clerk.Inits);
        Assert.Same(clerk, Clerk.instance);

        clerk.SceneObject.DestroyNow();
        Assert.True(Clerk.IsNull);
        Assert.NotSame(clerk, Clerk.instance);
    }

    [Fact]
    public void Callbacks_from_other_threads_run_in_order_in_the_next_frame_and_failures_stop_none()
    {
        MainThreadDispatcher.Bootstrap();
        var calls = new List<int>();
        var worker = new Thread(() =>
        {
            for (var i = 0; i < 10; i++)
            {
                var n = i;
                MainThreadDispatcher.EnqueueCallback(() =>
                {
                    calls.Add(n);
                    if (n == 3) throw new InvalidOperationException();
                });
            }
        });
        worker.Start();
        worker.Join();
        Assert.Empty(calls);

        _host.RunFrame();
        Assert.Equal(Enumerable.Range(0, 10), calls);
    }

    [Fact]
    public void A_callback_from_the_main_thread_runs_at_once_even_before_there_is_a_dispatcher()
    {
        var ran = false;
        MainThreadDispatcher.EnqueueCallback(() => ran = true);
        Assert.True(ran);
    }
}
