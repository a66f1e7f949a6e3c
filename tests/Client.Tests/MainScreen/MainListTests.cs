using System.Reflection;
using com.game.module.Battle;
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

    [Fact]
    public void Every_notice_is_either_taken_or_marked_as_unbuilt() =>
        Assert.Equal(Enum.GetValues<Notice>().Where(row => !IsMarked(row)), Declared<NoticeButton>().Select(notice => notice.Id).Order());

    [Fact]
    public void Panels_in_the_way_of_the_menu_make_room() => Assert.DoesNotContain(typeof(MenuFollowers).Assembly.GetTypes(), type =>
        type.GetCustomAttribute<InBattleAttribute>() is { } place && MenuFollowers.InBattle.Contains(place.Node) && !type.IsAssignableTo(typeof(IFollowsMenu)));
}
