/*
 * Sends the two requests about chapter goals and passes the answers to ChapterMode, which keeps
 * the goals. Message 29_90 replaces the whole list, 29_91 confirms a claim, and 29_92 changes one
 * goal.
 */
namespace com.game.module.Chapters;

/// <summary>Hears the server about the goals of the chapters.</summary>
public sealed partial class ChapterControl : BaseControl<ChapterControl>
{
    [At(FirstEntry.ChapterRewards)]
    public void requestGiftChapterRewardInfo() => Send(Module_29.write_29_90());

    /// <summary>
    /// The id must fit into 16 bits, as the message carries a ushort.
    /// </summary>
    public void requestGiftGetChapterReward(uint id) => Send(Module_29.write_29_91((ushort)id));

    private void Fun_29_90(INetData data) => ChapterMode.Instance.UpdateGiftChapterRewardInfo(data.Read<GiftChapterRewardInfoMsg_29_90>().list);

    private void Fun_29_91(INetData data)
    {
        var message = data.Read<GiftGetChapterRewardMsg_29_91>();
        // After a refusal the goal keeps its state.
        if (!Refused(message.code)) ChapterMode.Instance.UpdateGiftGetChapterReward(message.id);
    }

    private void Fun_29_92(INetData data) => ChapterMode.Instance.UpdateGiftChapterRewardUpdate(data.Read<GiftChapterRewardUpdateMsg_29_92>());
}
