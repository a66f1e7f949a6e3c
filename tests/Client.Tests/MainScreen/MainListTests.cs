using System.Reflection;
using com.game.module.main;
using com.game.Public.core;

namespace Lanternvale.Tests.MainScreen;

public class MainListTests
{
    private static bool IsMarked<T>(T row) where T : Enum => typeof(T).GetField($"{row}")!.IsDefined(typeof(UnbuiltAttribute));

    private static IEnumerable<T> Declared<T>() =>
        typeof(T).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(T)) && !type.IsAbstract).Select(type => (T)Activator.CreateInstance(type, true)!);

    [Fact]
    public void Every_part_of_the_main_screen_is_either_taken_or_marked_as_unbuilt() =>
        Assert.DoesNotContain(Enum.GetValues<MainPart>(), part => IsMarked(part) == MainParts.IsTaken(part));

    [Fact]
    public void A_button_that_has_its_class_has_lost_its_mark()
    {
        Assert.DoesNotContain(Declared<FeatureButton>(), button => IsMarked(button.Id));
        Assert.DoesNotContain(Declared<MenuButton>(), button => IsMarked(button.Id));
    }
}
