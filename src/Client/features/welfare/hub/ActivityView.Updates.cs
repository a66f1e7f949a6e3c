/*
 * Receives the mode's event codes in UpdateHandler and carries each over to the tabs, lights and
 * lists it concerns. The lists come from viewDic, which Init must have filled for the gift groups.
 * The first news of the online gifts also reveals the window and picks the first tab. Gift places
 * arrive counted from 1, while the lists count from 0.
 */
using static com.game.module.Welfare.ActivityConstant;
using static com.game.module.Welfare.ActivityMode;

namespace com.game.module.Welfare;

// What the mode's news does to the lists and their tabs.
public sealed partial class ActivityView
{
    public void UpdateHandler(object sender, int code)
    {
        switch (code)
        {
            case ONLINE_GIFT_INFO: ShowOnlineGifts(); break;
            // Takes the last claimed place as the one just handed out; an empty list matches
            // nothing.
            case ONLINE_GIFT_AWAR when Mode.OnlineGiftList is [.., var place]: viewDic[ONLINE_REWARD].HandOver(place - 1); break;
            case LEVEL_GIFT_INFO:
                ShowGifts(tab_dj, LEVEL_REWARD, MeVo.instance.Level, Mode.LevelGiftList!.Select(static place => (int)place), Mode.LevelRewardIsEnd);
                Light(tab_dj, Mode.LevelTips);
                break;
            case ZHANLI_GIFT_INFO:
                // Cast to long so that fighting strength and level can share one method.
                ShowGifts(tab_zl, ZHANLI_REWARD, (long)MeVo.instance.FightPoint,
                    Mode.ZhanliGiftList!.Select(static place => (int)place), Mode.ZhanRewardIsEnd);
                Light(tab_zl, Mode.ZhanliTips);
                break;
            // HandOver marks the gift and tells whether another can be claimed; that answer
            // becomes both the mode's flag and the tab's light.
            case LEVEL_GIFT_AWAR: Light(tab_dj, Mode.LevelTips = HandOver(LEVEL_REWARD, Mode.LevelGiftType)); break;
            case ZHANLI_GIFT_AWAR: Light(tab_zl, Mode.ZhanliTips = HandOver(ZHANLI_REWARD, (int)Mode.ZhanliGiftType)); break;
            case BIND_AWARDS when Mode.BindAccountRewardState != BindAcountAwardType.Not: SetThere(tab_bind, false); break;
            case UPDATE_FACEBOOK_INVITE or UPDATE_FACEBOOK_INVITE_AWARD: CountInvitations(); break;
            case UPDATE_HPFL: ShowRating(); break;
            case UPDATE_GIFT_RETURN: updateGiftReturnTog(); break;
            case UPDATE_RETURN_LANDING when Mode.ReturnLanding is { } activity:
                SetThere(tab_hg, true);
                viewDic[RETURN_LANDING].SetReturnLandingData(activity);
                Light(tab_hg, Mode.CheckReturnLandingGiftTips());
                break;
            case UPDATE_GIFT_RETURN_LANDING when Mode is { ReturnLanding: not null, ReturnLandingGiftDay: not 0 }:
                viewDic[RETURN_LANDING].setItemStatus(Mode.ReturnLandingGiftDay - 1, Mode.ReturnLandingGiftType, StatusReward.hadGet);
                // Back to 0, so that the guard above ignores the news until another day is
                // claimed.
                Mode.ReturnLandingGiftDay = 0;
                Light(tab_hg, Mode.CheckReturnLandingGiftTips());
                break;
            case UPDATE_LOGIN_LIMIT_TIME: AddLoginActivities(); break;
            case UPDATE_LOGIN_LIMIT_TIME2: MarkClaimedDay(); break;
        }
    }

    private void ShowOnlineGifts()
    {
        var (list, claimed) = (viewDic[ONLINE_REWARD], Mode.OnlineGiftList!);
        var isAnyLeft = claimed.Count < list.giftList.Count;
        // Must be read before the window is switched on, as it tells the first answer from later
        // ones.
        var isFirst = !gameObject!.ActiveSelf;
        gameObject.SetActive(true);
        // Update closes a window that is still hidden once the waiting view is gone, so the window
        // is made active first.
        WaitingView.Instance.CloseView();
        // Starts the countdown that Update follows; when it runs out, Update asks for the online
        // gifts again.
        lastTime = Mode.OnlineGiftTime;
        SetThere(tab_zx, isAnyLeft);
        // With OnlineGiftType 3, keys 0 to 2 are reached and key 3 is not.
        Mark(list, key => key < Mode.OnlineGiftType, claimed.Select(static place => (int)place));

        // An unclaimed online gift goes first unless the player was led elsewhere. Next comes
        // defType, if led or if the level tab is there, then the strength tab, then the code tab.
        // With all online gifts claimed, no lead and no level tab, the strength tab opens if it is
        // there.
        if (isFirst) Select(isAnyLeft && !isLed ? tab_zx : isLed || IsThere(tab_dj) ? TabOf(defType) : IsThere(tab_zl) ? tab_zl : tab_cdkey);
        if (curTab == null) setTabTrue();
    }

    /// <summary>
    /// Hides the tab once the group is used up, leaving its list as it was; otherwise a gift is
    /// reached when its type is at most the player's value.
    /// </summary>
    private void ShowGifts(Toggle tab, int group, long reached, IEnumerable<int> claimed, bool isUsedUp)
    {
        var list = viewDic[group];
        if (isUsedUp) SetThere(tab, false);
        else Mark(list, key => list.giftList[key].type <= reached, claimed);
    }

    /// <param name="claimed">Places, from 1.</param>
    private static void Mark(ActivityRewardView list, Func<int, bool> isReached, IEnumerable<int> claimed)
    {
        // Claimed goes before reached. With place 1 claimed and keys 0 to 2 reached, key 0 is
        // hadGet, keys 1 and 2 are Get and the rest canNotGet.
        for (var key = 0; key < list.giftList.Count; key++)
            list.setItemStatus(key, claimed.Contains(key + 1) ? StatusReward.hadGet : isReached(key) ? StatusReward.Get : StatusReward.canNotGet);
        // Comes after the loop, so the list is set up with all the new states.
        list.InitItemList();
    }

    /// <summary>Tells whether another gift of the group waits.</summary>
    private bool HandOver(int group, int place)
    {
        viewDic[group].HandOver(place - 1);
        return viewDic[group].HasClaimable;
    }
}
