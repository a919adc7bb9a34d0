/*
 * Guards the JSON layout of what features store against unnoticed changes. It walks the
 * serializer's own type information from the state of each concrete feature down to single values
 * and writes a line for each path. A polymorphic type gets one line where it is met and goes into
 * a shared set, from which its kinds are listed afterwards. The sorted lines are compared with a
 * kept listing.
 */
using System.Text.Json.Serialization.Metadata;

namespace LocalServer.Tests;

public class StoredFormatTests
{
    /// <summary>Records of several kinds, each of which is listed once.</summary>
    private readonly HashSet<Type> _bases = [];

    /// <summary>Accounts last for years. A renamed class takes <c>[StoredAs]</c> with its old name, and the listing stays as it is.</summary>
    [Fact]
    public void TheStoredFormatIsTheKeptOne()
    {
        var sections =
            from feature in typeof(Server).Assembly.GetTypes()
            where feature.IsSubclassOf(typeof(Feature)) && !feature.IsAbstract
            let state = feature.GetProperty(nameof(Feature<>.state))
            where state != null
            from line in List(Json.GetStoredName(feature), state.PropertyType)
            select line;
        // ToList runs the query to its end, which fills the set that ListKinds works through.
        // Ordinal sorting makes the result independent of culture and of the order in which
        // reflection returns types.
        KeptListing.Compare("StoredFormat.txt", "A renamed class takes [StoredAs(\"OldName\")] instead, else what players have is set aside.",
            sections.ToList().Concat(ListKinds()).Order(StringComparer.Ordinal));
    }

    /// <summary>A line for each value, with the path that leads to it.</summary>
    private IEnumerable<string> List(string path, Type type)
    {
        var info = Json.stored.GetTypeInfo(type);
        if (info.PolymorphismOptions == null)
            return ListContent(path, info);
        // Its members are not followed here, so a kind that contains its own base does not lead to
        // endless recursion.
        _bases.Add(type);
        return [$"{path}: any {type.Name}"];
    }

    /// <summary>
    /// Members without a setter are left out, and an object with none left still gives its bare
    /// path. For a path P, a member a that is a list of long becomes "P.a", then "P.a[]", and ends
    /// as "P.a[]: Int64".
    /// </summary>
    private IEnumerable<string> ListContent(string path, JsonTypeInfo info) => info.Kind switch
    {
        JsonTypeInfoKind.Object => info.Properties.Where(member => member.Set != null)
            .SelectMany(member => List($"{path}.{member.Name}", member.PropertyType)).DefaultIfEmpty(path),
        JsonTypeInfoKind.Enumerable => List($"{path}[]", info.ElementType!),
        JsonTypeInfoKind.Dictionary => List($"{path}[{Describe(info.KeyType!)}]", info.ElementType!),
        _ => [$"{path}: {Describe(info.Type)}"]
    };

    private IEnumerable<string> ListKinds()
    {
        var listed = new HashSet<Type>();
        // Listing a kind can add further bases, so the set is searched anew after each one until
        // all are listed.
        while (_bases.Except(listed).FirstOrDefault() is { } found)
        {
            listed.Add(found);
            foreach (var kind in Json.stored.GetTypeInfo(found).PolymorphismOptions!.DerivedTypes)
            {
                foreach (var line in ListContent($"any {found.Name} = {kind.TypeDiscriminator}", Json.stored.GetTypeInfo(kind.DerivedType)))
                    yield return line;
            }
        }
    }

    /// <summary>
    /// A nullable int gives "Int32?". An enum gives its member names joined by a bar, so a renamed
    /// member changes the listing too.
    /// </summary>
    private static string Describe(Type type) => Nullable.GetUnderlyingType(type) is { } inner ? Describe(inner) + "?"
        : type.IsEnum ? string.Join('|', Enum.GetNames(type))
        : type.Name;
}
