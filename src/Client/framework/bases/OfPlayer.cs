using System.Reflection;

namespace com.game.Public.core;

/// <summary>
/// A class-wide value that is the player's all the same, because scripts know it under this name or a window that is thrown away looks it up.
/// The next player finds its first value again, or an empty list.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class OfPlayerAttribute(object? first = null) : DeclarationAttribute
{
    [At(Relogin.ClassWide)]
    private static void BeginAnew()
    {
        foreach (var (mark, member) in Declared.With<OfPlayerAttribute>()) mark.Reset(member);
    }

    private void Reset(MemberInfo member)
    {
        var (field, property) = (member as FieldInfo, member as PropertyInfo);
        if ((field?.GetValue(null) ?? property?.GetValue(null)) is System.Collections.IList { IsFixedSize: false } items) items.Clear();
        else if (field != null) field.SetValue(null, FirstOf(field.FieldType));
        else property!.SetValue(null, FirstOf(property.PropertyType));
    }

    private object? FirstOf(Type type) => first != null ? Convert.ChangeType(first, type) : type.IsValueType ? Activator.CreateInstance(type) : null;
}
