/*
 * Flags that combine bitwise: Events | BallPath is 3, so another flag would need 4.
 */
namespace Billiard.Physics.Results;

[Flags]
public enum ResultsMask
{
    None = 0,
    Events = 1,
    BallPath = 2,
}
