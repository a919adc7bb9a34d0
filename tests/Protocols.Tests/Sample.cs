/*
 * Builds a filled value for a type by recursion: simple types get fixed values, arrays and
 * collections one element, and objects a value in each public field. Abstract types are replaced
 * by a known implementation from a table built once. The depth counter grows with each step into a
 * field or element and ends the recursion for types that contain themselves.
 */
using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using QuarnMobile.Serialization;

namespace Protocols.Tests;

/// <summary>Makes a value of any type that may travel, with something in each of its fields.</summary>
internal static class Sample
{
    /// <summary>
    /// At this depth arrays, collections and classes become null and structs their default. Simple
    /// types are handled before the check and are filled even there.
    /// </summary>
    private const int MaxDepth = 6;

    /// <summary>
    /// Maps each base class and interface to the concrete known types below it. Names that Find
    /// can't resolve and generic types that Close can't fill drop out as null. A base that uses the
    /// type parameter is listed as closed over int.
    /// </summary>
    private static readonly ILookup<Type, Type> _implementations = KnownTypes.names.Distinct()
        .Select(KnownTypes.Find)
        .Where(type => type is { IsAbstract: false })
        .Select(type => Close(type!))
        .OfType<Type>()
        .SelectMany(type => GetBases(type).Select(@base => (@base, type)))
        .ToLookup(pair => pair.@base, pair => pair.Item2);

    public static object? Create(Type type, int depth = 0)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type == typeof(string))
            return "text";
        if (type == typeof(object))
            return 5;
        if (type.IsPrimitive)
            return Convert.ChangeType(1, type);
        // Enum.GetValues sorts by unsigned size, so the last value is nonzero unless the enum has
        // only zero. A field lost on the way then doesn't pass for its default.
        if (type.IsEnum)
            return Enum.GetValues(type).Cast<object>().Last();
        if (type == typeof(DateTime))
            return new DateTime(2020, 1, 2, 3, 4, 5, DateTimeKind.Utc);
        if (type == typeof(TimeSpan))
            return TimeSpan.FromSeconds(1.5);
        if (depth == MaxDepth)
            return type.IsValueType ? Activator.CreateInstance(type) : null;
        if (type.IsArray)
            return CreateArray(type.GetElementType()!, depth);
        if (type.IsGenericType && type.IsAssignableTo(typeof(IEnumerable)))
            return CreateCollection(type, depth);
        // The depth stays the same, because this only swaps the type and doesn't step into it. The
        // first implementation found stands for all of them.
        if (type.IsAbstract)
            return Create(_implementations[type].FirstOrDefault() ?? throw new Exception($"Nothing implements {type}"), depth);

        // No constructor runs, so none is needed and no initializer sets a field; what isn't a
        // public field stays at its default.
        var value = RuntimeHelpers.GetUninitializedObject(type);
        foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public))
            field.SetValue(value, Create(field.FieldType, depth + 1));
        return value;
    }

    private static Array CreateArray(Type elementType, int depth)
    {
        var array = Array.CreateInstance(elementType, 1);
        array.SetValue(Create(elementType, depth + 1), 0);
        return array;
    }

    /// <summary>
    /// Needs a parameterless constructor and a single Add method that takes one value per type
    /// argument. A List&lt;int&gt; gets the element 1, a Dictionary&lt;string, int&gt; the pair
    /// "text" and 1.
    /// </summary>
    private static object CreateCollection(Type type, int depth)
    {
        var collection = Activator.CreateInstance(type)!;
        type.GetMethod("Add")!.Invoke(collection, [.. type.GetGenericArguments().Select(argument => Create(argument, depth + 1))]);
        return collection;
    }

    /// <summary>A generic type that takes any argument stands with a number in its place.</summary>
    private static Type? Close(Type type) => !type.ContainsGenericParameters ? type
        : type.GetGenericArguments() is [{ GenericParameterAttributes: var rules } parameter] && !rules.HasFlag(GenericParameterAttributes.ReferenceTypeConstraint)
            && parameter.GetGenericParameterConstraints().Length == 0 ? type.MakeGenericType(typeof(int))
        : null;

    /// <summary>
    /// Leaves out the type itself and object; Create answers object on its own, before it looks at
    /// the table.
    /// </summary>
    private static IEnumerable<Type> GetBases(Type type)
    {
        foreach (var @interface in type.GetInterfaces())
            yield return @interface;
        for (var @base = type.BaseType; @base != null && @base != typeof(object); @base = @base.BaseType)
            yield return @base;
    }
}
