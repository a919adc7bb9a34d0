/*
 * Wraps a receiver's method so that it can be invoked repeatedly without full reflection, and
 * tells from its signature how it gives its value: none, at once, or through a leading RpcResult
 * filled while an IEnumerator runs.
 */
using System.Collections;
using System.Reflection;

namespace QuarnMobile.Network.Application;

/// <summary>A procedure as its receiver declares it: done at once, or run over several frames.</summary>
internal sealed class ServedMethod(MethodInfo method)
{
    private readonly MethodInvoker _invoker = MethodInvoker.Create(method);
    /// <summary>
    /// Buy(RpcResult&lt;Ticket&gt; result, int slotIndex) gives RpcResult&lt;Ticket&gt;; a method
    /// with no parameters or another first type gives null.
    /// </summary>
    private readonly Type? _resultSlotType = method.GetParameters() is [{ ParameterType: { IsGenericType: true } type }, ..]
        && type.GetGenericTypeDefinition() == typeof(RpcResult<>) ? type : null;

    public string name => method.Name;
    public bool isVoid => method.ReturnType == typeof(void);
    public bool isProcess => method.ReturnType == typeof(IEnumerator);
    public bool hasResultSlot => _resultSlotType != null;

    public object? Invoke(object target, object?[] args) => _invoker.Invoke(target, args.AsSpan());

    /// <summary>
    /// Requires hasResultSlot.
    /// </summary>
    public IRpcResultObjectGetter CreateResultSlot() => (IRpcResultObjectGetter)Activator.CreateInstance(_resultSlotType!)!;
}
