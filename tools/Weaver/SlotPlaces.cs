using Mono.Cecil;

namespace Lanternvale.Weaver;

/// <summary>
/// The static fields that hold the replacements. They stand in plain classes of their own, which no static constructor and no type
/// argument slows down, 500 in each, so that only those in use are loaded.
/// </summary>
internal sealed class SlotPlaces(ModuleDefinition module)
{
    private const int FieldsPerClass = 500;
    private readonly TypeReference _slot = SlotType.Reference(module);
    private TypeDefinition? _holder;
    private int _count;

    public FieldReference Next(MethodDefinition method)
    {
        if (_count % FieldsPerClass == 0) module.Types.Add(_holder = NewHolder(_count / FieldsPerClass));
        var field = new FieldDefinition($"{method.DeclaringType.Name}.{method.Name}#{_count++}", FieldAttributes.Assembly | FieldAttributes.Static, _slot);
        _holder!.Fields.Add(field);
        return field;
    }

    private TypeDefinition NewHolder(int number) =>
        new("", $"<slots>{number}", TypeAttributes.Abstract | TypeAttributes.Sealed | TypeAttributes.BeforeFieldInit, module.TypeSystem.Object);
}
