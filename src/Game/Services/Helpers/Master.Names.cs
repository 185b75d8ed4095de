using System.Reflection;

namespace Brackenride;

// For those who call types and operations by their names.
public static partial class Master
{
    /// <param name="className">With its namespace.</param>
    public static bool ClassExist(string className) =>
        className != "" && Array.Exists(AppDomain.CurrentDomain.GetAssemblies(), a => a.GetType(className) is not null);

    public static bool FunctionExistAsPublicInTarget(object target, string functionName) =>
        HasFunction(target, functionName, BindingFlags.Public | BindingFlags.Static);

    public static bool FunctionExistAsPrivateInTarget(object target, string functionName) => HasFunction(target, functionName, BindingFlags.NonPublic);

    /// <summary>It may have several of that name.</summary>
    static bool HasFunction(object target, string name, BindingFlags kind) =>
        Array.Exists(target.GetType().GetMethods(BindingFlags.Instance | kind), m => m.Name == name);
}
