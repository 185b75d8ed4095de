namespace Brackenride;

/// <summary>Where the game looks for an Android device. A desktop has none: nothing is ever ready there.</summary>
public static class AndroidRuntime
{
    public static IAndroidRuntime Current
    {
        get;
        set
        {
            field = value;
            Statics.ResetWithHost(static () => Current = new None());
        }
    } = new None();

    sealed class None : IAndroidRuntime
    {
        public object Activity => this;

        public string GetSecureSetting(string name) => Environment.MachineName;

        public void Call(string className, string method, params object[] arguments) { }

        public bool Ask(string className, string method, params object[] arguments) => false;
    }
}
