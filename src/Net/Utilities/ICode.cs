/*
 * Gives a code its one-byte form, which leaves room for 256 distinct values.
 */
namespace QuarnMobile.Network.Utilities;

public interface ICode
{
    byte value { get; }
}
