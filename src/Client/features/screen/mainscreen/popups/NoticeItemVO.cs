/*
 * Pairs a text with its kind and the real time of its creation.
 */
namespace com.game.module.main;

public enum NoticeType { Notice = 1, Rumor }

public sealed record NoticeItemVO(NoticeType type, string content)
{
    public double Since { get; } = Clock.RealTime;
}
