/*
 * Searches the whole assembly by reflection for static methods marked with PageSampleAttribute and
 * turns each into a delegate. A marked method must therefore take one RectTransform and return
 * nothing, or CreateDelegate throws for the whole list.
 */
using System.Reflection;

namespace Brackenride;

/// <summary>A page with sample data.</summary>
sealed record PageSample(PageSampleAttribute About, Action<RectTransform> Build)
{
    /// <summary>All that there are, by name.</summary>
    public static PageSample[] All =>
    [
        .. from type in typeof(PageSample).Assembly.GetTypes()
           from method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)
           let about = method.GetCustomAttribute<PageSampleAttribute>()
           where about is not null
           orderby about.Name
           select new PageSample(about, method.CreateDelegate<Action<RectTransform>>()),
    ];

    /// <summary>
    /// All is worked out anew on each call, which costs a full scan.
    /// </summary>
    public static PageSample? Find(string name) => Array.Find(All, s => s.About.Name == name);
}
