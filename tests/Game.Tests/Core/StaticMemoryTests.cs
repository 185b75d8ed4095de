using System.Collections;
using System.Reflection;

namespace Brackenride.Tests;

public sealed class StaticMemoryTests
{
    [Fact]
    public void No_static_field_remembers_a_game_that_has_ended()
    {
        using (var game = TestGame.RiddenLevel(0)) game.RunFor(10);

        var types = typeof(SceneObject).Assembly.GetTypes().Concat(typeof(BikeController).Assembly.GetTypes());
        var found = types.SelectMany(StaticFields).Distinct().Where(static f => Remembers(f.GetValue(null), []))
            .Select(static f => $"{f.DeclaringType!.Name}.{f.Name}");

        Assert.Empty(found);
    }

    /// <summary>Those of the type and, because each use of a generic type has fields of its own, of what it is built on.</summary>
    static IEnumerable<FieldInfo> StaticFields(Type? type)
    {
        for (; type is { ContainsGenericParameters: false }; type = type.BaseType)
            foreach (var field in type.GetFields(BindingFlags.Static | BindingFlags.NonPublic | BindingFlags.Public | BindingFlags.DeclaredOnly))
                if (!field.IsLiteral && !field.FieldType.IsPointer && !field.FieldType.IsFunctionPointer) yield return field;
    }

    /// <summary>Whether a value leads to an object of the game, through our own types and the lists and events of the system.</summary>
    static bool Remembers(object? value, HashSet<object> seen)
    {
        if (value is null or string or Type or MemberInfo) return false;
        if (value is EngineObject) return true;
        var type = value.GetType();
        if (type.IsPrimitive || type.IsEnum || type.GetElementType() is { IsPrimitive: true } || !seen.Add(value)) return false;
        if (value is Delegate handler) return Remembers(handler.Target, seen);

        var isOurs = type.Namespace?.StartsWith(nameof(Brackenride)) == true;
        if (!isOurs && value is IEnumerable all) return all.Cast<object?>().Any(one => Remembers(one, seen));
        return (isOurs || type.IsValueType) && InstanceFields(type).Any(field => Remembers(field.GetValue(value), seen));
    }

    static IEnumerable<FieldInfo> InstanceFields(Type? type)
    {
        for (; type is not null; type = type.BaseType)
            foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                if (!field.FieldType.IsPrimitive && !field.FieldType.IsPointer) yield return field;
    }
}
