/*
 * Writes the whole wire format as sorted text lines and compares them with a kept listing.
 * Protocols come first, with the hash, arguments and result of each procedure and their disconnect
 * codes; then the records and enums reachable from them, with their type hash and members.
 * FindRecords gathers those types by walking fields, type arguments and derived types from the
 * values that Wire lists.
 */
using System.Reflection;
using Quarn;
using QuarnMobile.Network;
using QuarnMobile.Network.Presentation;
using QuarnMobile.Network.Utilities;
using QuarnMobile.Serialization;
using static Protocols.Tests.Wire;

namespace Protocols.Tests;

/// <summary>
/// Names and the order of fields are the wire format, so a harmless-looking renaming shuts out every peer that is already there.
/// </summary>
public class WireFormatTests
{
    /// <summary>
    /// Types of the shared assembly, searched for kinds that may stand where a base type is
    /// declared.
    /// </summary>
    private static readonly Type[] _sharedTypes = typeof(Crc32).Assembly.GetExportedTypes();

    [Fact]
    public void TheWireFormatIsTheKeptOne()
    {
        KeptListing.Compare("WireFormat.txt", "Raise \"netVersion\" in assets/PlatformConfig.json then, or older games would misread what they get.",
        [
            .. protocols.OrderBy(Name, StringComparer.Ordinal).SelectMany(ListProtocol),
            .. FindRecords().OrderBy(Name, StringComparer.Ordinal).Select(ListRecord),
        ]);
    }

    private static IEnumerable<string> ListProtocol(Type protocol)
    {
        yield return Name(protocol) + (protocol.IsDefined(typeof(UnreliableAttribute)) ? " unreliable" : "");
        foreach (var method in GetSides(protocol).senders.OrderBy(method => method.Name, StringComparer.Ordinal))
        {
            var result = GetResult(method) is { } type ? $": {Name(type)}" : "";
            yield return $"  {NetworkHelpers.GetMethodHash(protocol, method.Name):x8} {method.Name}({Join(GetArguments(method).Select(Name))}){result}";
        }
        // FlattenHierarchy also brings in the public static fields of base classes. Fields are
        // picked by the name of their type, and the dynamic cast below lets the runtime find its
        // conversion to byte.
        var codes = protocol.GetNestedTypes().Where(type => type.IsAssignableTo(typeof(IDisconnectCodes)))
            .SelectMany(type => type.GetFields(BindingFlags.Public | BindingFlags.Static | BindingFlags.FlattenHierarchy))
            .Where(field => field.FieldType.Name == "Code");
        foreach (var code in codes.OrderBy(field => field.Name, StringComparer.Ordinal))
            yield return $"  disconnect {code.Name} = {(byte)(dynamic)code.GetValue(null)!}";
    }

    private static string ListRecord(Type type)
    {
        // Fields keep the order in which they are serialized and must not be sorted here, as a
        // swap of two is a change of the format. Enum members are listed with their numbers.
        var members = type.IsEnum
            ? Enum.GetNames(type).Select(name => $"{name} = {Enum.Parse(type, name):D}")
            : type.GetSerializableInstanceFields().Select(field => $"{Name(field.FieldType)} {field.Name}");
        var kind = type.IsEnum ? $" : {Name(type.GetEnumUnderlyingType())}" : "";
        return $"{Name(type)}{kind} {Crc32.Compute(type.FullName!):x8} ({Join(members)})";
    }

    /// <summary>The protocols' own records, and all that they and the procedures carry.</summary>
    private static IEnumerable<Type> FindRecords()
    {
        // Also what ends the walk: a type already in it is not entered again, so types that refer
        // to each other do no harm.
        var found = new HashSet<Type>();
        foreach (var type in values)
            Add(type);
        // Abstract types and interfaces are walked for their fields and derived kinds but have no
        // line of their own.
        return found.Where(type => !type.IsAbstract);

        void Add(Type type)
        {
            // Parts come first because the container itself may be dropped below. For
            // Dictionary<string, Foo[]> the walk reaches Foo through the array, while string, the
            // array and the dictionary are left out.
            foreach (var part in type.IsArray ? [type.GetElementType()!] : type.GenericTypeArguments)
                Add(part);
            // Different closings of one generic type share its definition and so one line. The
            // fields of a definition can have a type parameter as their type, hence the check for
            // it below.
            type = type.IsGenericType ? type.GetGenericTypeDefinition() : type;
            if (type.IsArray || type.IsGenericParameter || type.Assembly.GetName().Name!.StartsWith("System") || !found.Add(type))
                return;
            foreach (var field in type.GetSerializableInstanceFields())
                Add(field.FieldType);
            // A field declared with a base type can carry any type derived from it, so those
            // belong to the format as well.
            foreach (var kind in _sharedTypes.Where(type.IsAssignableFrom))
                Add(kind);
        }
    }

    /// <summary>
    /// The longer prefix must go first; otherwise its "System." would be cut and
    /// "Collections.Generic." left. System.Collections.Generic.List`1[System.Int32] becomes
    /// List`1[Int32].
    /// </summary>
    private static string Name(Type type) => type.ToString().Replace("System.Collections.Generic.", "").Replace("System.", "");

    private static string Join(IEnumerable<string> parts) => string.Join(", ", parts);
}
