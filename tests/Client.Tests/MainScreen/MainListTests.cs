/*
 * Walks enums and types by reflection, so that a main screen part, notice or battle panel added
 * later is checked without a change here.
 */
using System.Reflection;
using com.game.module.Battle;
using com.game.module.main;

namespace Lanternvale.Tests.MainScreen;

public class MainListTests
{
    /// <summary>
    /// Takes subclasses at any depth and calls even a non-public constructor, which must have no
    /// parameters.
    /// </summary>
    private static IEnumerable<T> Declared<T>() =>
        typeof(T).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(T)) && !type.IsAbstract).Select(type => (T)Activator.CreateInstance(type, true)!);

    [Fact]
    public void Every_part_of_the_main_screen_is_taken() => Assert.All(Enum.GetValues<MainPart>(), part => Assert.True(MainParts.IsTaken(part)));

    /// <summary>
    /// Comparing the sorted ids with the enum catches a missing notice and one claimed twice.
    /// </summary>
    [Fact]
    public void Every_notice_is_taken() => Assert.Equal(Enum.GetValues<Notice>(), Declared<NoticeButton>().Select(notice => notice.Id).Order());

    [Fact]
    public void Panels_in_the_way_of_the_menu_make_room() => Assert.DoesNotContain(typeof(MenuFollowers).Assembly.GetTypes(), type =>
        type.GetCustomAttribute<InBattleAttribute>() is { } place && MenuFollowers.InBattle.Contains(place.Node) && !type.IsAssignableTo(typeof(IFollowsMenu)));
}
