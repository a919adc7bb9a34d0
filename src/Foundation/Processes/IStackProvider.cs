using System.Collections;

namespace QuarnMobile.Processes;

public interface IStackProvider
{
    /// <summary>The live stack of nested procedures, innermost first.</summary>
    IEnumerable<IEnumerator> GetEnumeratorsStack();
}
