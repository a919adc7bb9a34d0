/*
 * Declares how a bull's-eye screen is locked, told to refresh and animated, with animations as
 * enumerators that a procedure can wait for.
 */
using System.Collections;

namespace Client.Core.Modes;

public interface IBullsEyeScreen
{
    void SetLocked(bool isLocked);

    void SetAimWheelAvailableDirty();

    void SetLeftHandedDirty();

    IEnumerator PlayWinAnimation();

    IEnumerator PlayLooseAnimation();
}
