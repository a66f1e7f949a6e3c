namespace com.game.module.Wardrobe;

// An hour before a look fades its renewal is offered: in town, one look at a time, each once.
public sealed partial class ClosetMode
{
    private const int Warning = 3600, Town = 10000;

    private readonly List<uint> listNoticeIds = [];
    private readonly HashSet<uint> listIdNoticed = [], timePass = [];
    private bool isShow, isFirst = true;
    private Timer? watch;

    public void RegistHandler() => MapMode.Instance.AddListener(changeMap);

    private static bool IsFading(PWardrobe? look) => look is { expire: not 0 } && SecondsLeft(look) <= Warning;

    private void changeMap(object sender, int code)
    {
        if (code != MapMode.CHANGE_MAP_OVER) return;
        isFirst = false;
        notice();
    }

    private void updateNotice()
    {
        timePass.Clear();
        timePass.UnionWith(Looks.Where(look => look.expire != 0 && !IsOutDate(look)).Select(static look => look.id));
        closetDelayHandler();
    }

    private void closetDelayHandler()
    {
        watch?.Cancel();
        var watched = Looks.Where(look => look.expire != 0 && timePass.Contains(look.id)).ToLookup(IsFading);
        foreach (var look in watched[true])
        {
            timePass.Remove(look.id);
            if (!listNoticeIds.Contains(look.id)) listNoticeIds.Add(look.id);
        }
        notice();
        if (watched[false].Any()) Timers.Replace(ref watch, watched[false].Min(SecondsLeft) - Warning, closetDelayHandler);
    }

    private void notice()
    {
        if (isFirst)
        {
            isFirst = false;
            return;
        }
        while (!isShow && MapParser.Instance.MapId == Town && listNoticeIds is [var id, ..])
        {
            listNoticeIds.RemoveAt(0);
            // While it waited it may have been renewed, or have come to last for ever.
            if (IsFading(getMyWardrobe(id)) && RowOf(id) is { } row && listIdNoticed.Add(id)) OfferRenewal(row);
        }
    }

    private void OfferRenewal(SysWardrobeVo row)
    {
        isShow = true;
        Lifetimes.Player.Choose(Word("ClosetMode_100", row.name, row.renew), Renew, Word("ClosetMode_200"), Next, Word("ClosetMode_300"));

        void Renew()
        {
            ClosetControl.Instance.request4(row.id);
            Next();
        }

        void Next()
        {
            isShow = false;
            notice();
        }
    }
}
