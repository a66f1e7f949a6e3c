/*
 * Holds two numbers for the state of a picture, and answers false to both questions about tips.
 */
namespace com.game.module.Community;

/// <summary>What players show of themselves.</summary>
[Unbuilt]
public sealed partial class CommunityMode : BaseMode<CommunityMode>
{
    public const int PictureUnderReview = 14, PictureRejected = 15;
    public bool IsShowZoneMessageTip => false;
    public bool IsReplyCommentTips => false;
}
