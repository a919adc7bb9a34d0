/*
 * Lists beginnings of type names that are barred from network serialization. A null value stands
 * for a family without exceptions, whereas System.Runtime is listed with System.RuntimeType as its
 * exception.
 */
namespace Common.Configs;

/// <summary>
/// As a prefix, "System.Net" also fits longer words that begin with it, while "Kelvo." requires the
/// dot. The indexer syntax lets a repeated key replace the earlier entry without an error.
/// </summary>
public static class Config
{
    /// <summary>Families of types that never travel, each with the names excepted from it.</summary>
    public static readonly IReadOnlyDictionary<string, string[]?> NetworkSerializationForbiddenTypeNamePrefixes =
        new Dictionary<string, string[]?>
        {
            ["Orvex"] = null,
            ["Mongo"] = null,
            ["Microsoft"] = null,
            ["System.Xml"] = null,
            ["Kelvo."] = null,
            ["System.Security"] = null,
            ["System.Runtime"] = ["System.RuntimeType"],
            ["JetBrains"] = null,
            ["SharpCompress"] = null,
            ["nunit"] = null,
            ["System.Threading"] = null,
            ["System.Memory"] = null,
            ["System.Buffers"] = null,
            ["System.Net"] = null,
            ["System.CodeDom"] = null,
            ["System.Diagnostics"] = null,
            ["System.ComponentModel"] = null,
            ["DnsClient"] = null,
            ["ZstdSharp"] = null,
            ["QuarnMobile.MongoDatabase"] = null,
            ["System.ServiceModel.Internals"] = null,
            ["System.Configuration"] = null
        };
}
