using System.Reflection;
using System.Runtime.CompilerServices;
using com.game;
using com.game.module.Hotfix;
using Lanternvale.Engine;
using Lanternvale.Tests.Model;
using Xunit.v3;

[assembly: Lanternvale.Tests.Isolation.FreshGame]

namespace Lanternvale.Tests.Isolation;

/// <summary>
/// The game keeps much of its state in singletons and class-wide fields. After each test they get the values back that they had when
/// the test program began, so that no test sees what another one left.
/// </summary>
[AttributeUsage(AttributeTargets.Assembly)]
public sealed class FreshGameAttribute : BeforeAfterTestAttribute
{
    private static readonly Assembly Client = typeof(Main).Assembly;
    private static Remembered[] Fields = [];

    [ModuleInitializer]
    internal static void Remember()
    {
        Language.Load();
        Fields = [.. StaticFields().Select(static field => Remembered.Of(field, null))];
    }

    public override void After(MethodInfo methodUnderTest, IXunitTest test)
    {
        foreach (var field in Fields) field.Restore();
    }

    private static IEnumerable<FieldInfo> StaticFields()
    {
        Headless.Start();
        var types = Client.GetTypes().Where(static type => !type.ContainsGenericParameters);
        return types.SelectMany(WithGenericBases).Distinct().SelectMany(static type =>
            type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            .Where(static field => !field.IsLiteral && !field.Name.StartsWith("<>", StringComparison.Ordinal))
            .Where(static field => field.FieldType != typeof(LuaEnv)); // there is one script runtime in a program
    }

    /// <summary>Each feature has a place of its own in the generic base of the singletons.</summary>
    private static IEnumerable<Type> WithGenericBases(Type type)
    {
        yield return type;
        for (var above = type.BaseType; above is { IsGenericType: true }; above = above.BaseType) yield return above;
    }
}
