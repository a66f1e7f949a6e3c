/*
 * Generates the IL that lets a slot's object take over a method or follow a constructor. Weave
 * picks the form: WeaveBefore puts the check in front of the body, WeaveBehind leads every exit of
 * a constructor to code at its end. Both use AddCall, which packs the arguments into an object
 * array, calls the slot and copies by-reference arguments back. It leaves one object on the stack,
 * which the caller must convert or pop.
 */
using Mono.Cecil;
using Mono.Cecil.Cil;
using Mono.Cecil.Rocks;

namespace Lanternvale.Weaver;

/// <summary>
/// Writes into a method what is true of all of them:
/// <code>
/// if (slot != null &amp;&amp; !slot.Passes()) return (R)slot.Call([this, arguments...]);
/// </code>
/// A constructor has the call behind its own body instead. Each woven method begins with a read of its slot: that is how the
/// script bridge finds the slot of a method.
/// </summary>
internal sealed class MethodWeaver(ModuleDefinition module)
{
    /// <summary>The runtime puts methods of this size into their callers. It goes on doing so when they have a slot.</summary>
    private const int TinyMethod = 16;

    private readonly MethodReference _passes = SlotType.Method(module, "Passes");
    private readonly MethodReference _call = SlotType.Method(module, "Call");
    private readonly MethodReference _as = SlotType.Method(module, "As");

    public void Weave(MethodDefinition method, FieldReference slot)
    {
        if (method.IsConstructor) WeaveBehind(method, slot);
        else WeaveBefore(method, slot);
    }

    private void WeaveBefore(MethodDefinition method, FieldReference slot)
    {
        // Must come before the insertion, since the limit concerns the method's own code. A method
        // marked NoInlining keeps that wish.
        if (method.Body.CodeSize <= TinyMethod && !method.NoInlining) method.AggressiveInlining = true;
        var body = method.Body.Instructions;
        // Both ways past the replacement, an empty slot and a true Passes, land here. Loops in the
        // old body that jump back to its start also land here and do not ask the slot again.
        var own = body[0];
        var code = new List<Instruction>
        {
            Instruction.Create(OpCodes.Ldsfld, slot),
            Instruction.Create(OpCodes.Brfalse, own),
            Instruction.Create(OpCodes.Ldsfld, slot),
            Instruction.Create(OpCodes.Callvirt, _passes),
            Instruction.Create(OpCodes.Brtrue, own),
        };
        AddCall(code, method, slot);
        // Call yields an object even for a void method, where it must be popped, as ret needs an
        // empty stack there. Otherwise As turns it into the return type.
        code.Add(Choice.Unwrapped(method.ReturnType).MetadataType == MetadataType.Void
            ? Instruction.Create(OpCodes.Pop)
            : Instruction.Create(OpCodes.Call, As(method.ReturnType)));
        code.Add(Instruction.Create(OpCodes.Ret));
        for (var i = 0; i < code.Count; i++) body.Insert(i, code[i]);
        method.Body.OptimizeMacros();
    }

    private void WeaveBehind(MethodDefinition method, FieldReference slot)
    {
        // Long forms first: a one-byte ret is about to become a longer br, which could push the
        // target of a short branch out of reach. OptimizeMacros shortens what it can at the end.
        method.Body.SimplifyMacros();
        var body = method.Body.Instructions;
        var end = Instruction.Create(OpCodes.Ret);
        var code = new List<Instruction> { Instruction.Create(OpCodes.Ldsfld, slot), Instruction.Create(OpCodes.Brfalse, end) };
        AddCall(code, method, slot);
        code.Add(Instruction.Create(OpCodes.Pop));
        code.Add(end);

        // Each ret is changed in place, so branches that lead to it stay valid. This must run
        // before the new code is appended, or its own ret would become a jump back to the slot
        // check and never end.
        foreach (var instruction in body)
            if (instruction.OpCode == OpCodes.Ret)
            {
                instruction.OpCode = OpCodes.Br;
                instruction.Operand = code[0];
            }
        foreach (var instruction in code) body.Add(instruction);
        body.Insert(0, Instruction.Create(OpCodes.Ldsfld, slot)); // names the slot, and costs nothing once compiled
        body.Insert(1, Instruction.Create(OpCodes.Pop));
        method.Body.OptimizeMacros();
    }

    /// <summary>Leaves the replacement's result on the stack.</summary>
    private void AddCall(List<Instruction> code, MethodDefinition method, FieldReference slot)
    {
        // The instance takes index 0, so an instance method's first declared parameter is at 1; in
        // a static method it is at 0.
        var parameters = method.HasThis ? [method.Body.ThisParameter, .. method.Parameters] : method.Parameters.ToArray();
        var writtenBack = parameters.Where(parameter => IsWritable(parameter)).ToArray();
        // The array needs a local only if something must be read from it after the call.
        var arguments = writtenBack.Length == 0 ? null : new VariableDefinition(new ArrayType(module.TypeSystem.Object));
        if (arguments != null) method.Body.Variables.Add(arguments);

        code.Add(Instruction.Create(OpCodes.Ldsfld, slot));
        code.Add(Instruction.Create(OpCodes.Ldc_I4, parameters.Length));
        code.Add(Instruction.Create(OpCodes.Newarr, module.TypeSystem.Object));
        for (var i = 0; i < parameters.Length; i++)
        {
            // Its element stays null but keeps its index. For a static method (int a, out string
            // b) the array has two elements: a boxed at 0, null at 1, and b is filled from 1 after
            // the call.
            if (parameters[i].IsOut) continue; // it has no value yet
            code.Add(Instruction.Create(OpCodes.Dup));
            code.Add(Instruction.Create(OpCodes.Ldc_I4, i));
            AddBoxed(code, parameters[i], isThis: method.HasThis && i == 0);
            code.Add(Instruction.Create(OpCodes.Stelem_Ref));
        }
        if (arguments != null)
        {
            // One copy of the array goes to Call, the other is kept for reading back what the
            // replacement put there.
            code.Add(Instruction.Create(OpCodes.Dup));
            code.Add(Instruction.Create(OpCodes.Stloc, arguments));
        }
        code.Add(Instruction.Create(OpCodes.Callvirt, _call));
        // Each round pushes the address and the converted element, and stobj consumes both, so the
        // result of Call stays on the stack beneath.
        foreach (var parameter in writtenBack)
        {
            var type = Choice.Unwrapped(parameter.ParameterType);
            code.Add(Instruction.Create(OpCodes.Ldarg, parameter));
            code.Add(Instruction.Create(OpCodes.Ldloc, arguments));
            code.Add(Instruction.Create(OpCodes.Ldc_I4, Array.IndexOf(parameters, parameter)));
            code.Add(Instruction.Create(OpCodes.Ldelem_Ref));
            code.Add(Instruction.Create(OpCodes.Call, As(type)));
            code.Add(Instruction.Create(OpCodes.Stobj, type));
        }
    }

    private static void AddBoxed(List<Instruction> code, ParameterDefinition parameter, bool isThis)
    {
        code.Add(Instruction.Create(OpCodes.Ldarg, parameter));
        // Choice admits no value types as declaring types, so the instance is already an object
        // reference.
        if (isThis) return;
        var type = Choice.Unwrapped(parameter.ParameterType);
        // For a by-reference parameter ldarg gives an address; the array needs the value behind
        // it.
        if (IsReference(parameter)) code.Add(Instruction.Create(OpCodes.Ldobj, type));
        // A type parameter may stand for either kind of type; box leaves a reference as it is.
        if (type.IsValueType || type.IsGenericParameter) code.Add(Instruction.Create(OpCodes.Box, type));
    }

    private GenericInstanceMethod As(TypeReference type) => new(_as) { GenericArguments = { Choice.Unwrapped(type) } };

    private static bool IsReference(ParameterDefinition parameter) => parameter.ParameterType is ByReferenceType or IModifierType { ElementType: ByReferenceType };

    /// <summary>An argument handed over by reference for speed only is not written back.</summary>
    private static bool IsWritable(ParameterDefinition parameter) =>
        IsReference(parameter) && !parameter.IsIn && !parameter.CustomAttributes.Any(found => found.AttributeType.Name == "IsReadOnlyAttribute");
}
