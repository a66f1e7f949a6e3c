using Mono.Cecil;

namespace Lanternvale.Weaver;

/// <summary>
/// Which methods may have a replacement: those of the game's classes that somebody wrote. Closures, the steps of routines and class-wide
/// initialisers have none, and neither have methods whose arguments cannot be handed to a script.
/// </summary>
internal sealed class Choice
{
    private const GenericParameterAttributes AllowsRefStructs = (GenericParameterAttributes)0x20;
    private readonly Dictionary<string, bool> _refStructs = [];

    public bool MayHaveSlots(TypeDefinition type) =>
        type is { IsClass: true, IsValueType: false } && !type.Name.Contains('<') && !Has(type, "NoSlotsAttribute") && !IsDelegate(type)
        && (type.DeclaringType == null || MayHaveSlots(type.DeclaringType));

    public bool MayHaveSlot(MethodDefinition method) =>
        method.HasBody && !method.IsRuntime && !method.Name.Contains('<') && method is not { IsConstructor: true, IsStatic: true }
        && (!IsMadeByCompiler(method) || method.IsGetter || method.IsSetter)
        && IsPlain(method.ReturnType) && method.Parameters.All(parameter => IsPlain(Unwrapped(parameter.ParameterType)));

    /// <summary>The type behind a by-reference argument and behind the marks of the compiler.</summary>
    public static TypeReference Unwrapped(TypeReference type) => type switch
    {
        IModifierType marked => Unwrapped(marked.ElementType),
        ByReferenceType reference => Unwrapped(reference.ElementType),
        _ => type,
    };

    private bool IsPlain(TypeReference type) => type switch
    {
        IModifierType marked => IsPlain(marked.ElementType),
        ByReferenceType or PointerType or FunctionPointerType => false,
        GenericParameter parameter => (parameter.Attributes & AllowsRefStructs) == 0,
        ArrayType => true,
        _ => !type.IsValueType || !IsRefStruct(type),
    };

    private bool IsRefStruct(TypeReference type)
    {
        if (type.IsPrimitive) return false;
        var element = type.GetElementType();
        if (_refStructs.TryGetValue(element.FullName, out var known)) return known;
        var definition = element.Resolve() ?? throw new InvalidOperationException($"{element.FullName} is found nowhere");
        return _refStructs[element.FullName] = Has(definition, "IsByRefLikeAttribute");
    }

    private static bool IsDelegate(TypeDefinition type) => type.BaseType?.FullName is "System.MulticastDelegate";

    private static bool IsMadeByCompiler(MethodDefinition method) => Has(method, "CompilerGeneratedAttribute");

    private static bool Has(ICustomAttributeProvider where, string attribute) =>
        where.HasCustomAttributes && where.CustomAttributes.Any(found => found.AttributeType.Name == attribute);
}
