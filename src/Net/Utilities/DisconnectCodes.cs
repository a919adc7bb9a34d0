/*
 * Declares a one-byte code and a marker by which NetworkHelpers tells nested disconnect codes from
 * protocol sides.
 */
namespace QuarnMobile.Network.Utilities;

public interface IDisconnectCodes;

public interface ICode
{
    byte value { get; }
}
