using System.Security.Cryptography;
using System.Text;

namespace Brackenride.Online;

/// <summary>The tables, in words that both databases know. Moments are Unix seconds, times of rides milliseconds.</summary>
static class Schema
{
    public static readonly FormattableString[] Statements =
    [
        // secret: its hash, and empty for house riders: nobody can act for them
        // trophies: below zero for those who aren't on the leaderboard
        // news: the mark of the newest entry in this player's news
        // visit: when house friends may next send a challenge; zero until they have offered themselves, below zero for house riders
        $"""
        create table if not exists players (
            id text primary key, secret bytea not null, name text not null, flag text not null, trophies bigint not null,
            profile text not null, news bigint not null, visit bigint not null)
        """,
        $"create index if not exists players_by_trophies on players (trophies, id)",

        $"create table if not exists standings (trophies bigint primary key, players bigint not null)",
        // Some have raced before anybody counted here.
        $"""
        insert into standings select trophies, count(*) from players
        where trophies > {Standings.None} and not exists (select 1 from standings) group by trophies
        """,
        $"create index if not exists house_riders on players (id) where visit < 0",

        // id: the start of the data's hash, so that a drive that is sent twice is stored once
        $"""
        create table if not exists drives (
            id text primary key, maker text not null, level bigint not null, time bigint not null, made bigint not null, data bytea not null)
        """,
        $"create index if not exists drives_by_age on drives (made)",
        $"create index if not exists drives_by_maker on drives (maker, level)",

        // The opponents that everybody can meet: a few slots for each level.
        $"""
        create table if not exists pool (
            name text, level bigint, slot bigint, drive text not null, primary key (name, level, slot))
        """,
        $"create index if not exists pool_by_drive on pool (drive)",

        $"create table if not exists friends (player text, friend text, primary key (player, friend))",

        // due: when a house rider will have raced; null when the receiver is a player
        // answer: null until the receiver has raced, then the address of that drive or an empty text
        $"""
        create table if not exists challenges (
            id text primary key, sender text not null, receiver text not null, drive text not null, made bigint not null,
            due bigint, answer text)
        """,
        $"create index if not exists challenges_by_sender on challenges (sender, due)",
        $"create index if not exists challenges_by_receiver on challenges (receiver)",
        $"create index if not exists challenges_by_age on challenges (made)",

        $"""
        create table if not exists news (
            player text, mark bigint, kind text not null, body text not null, primary key (player, mark))
        """,

        // What came with the program, and with which build of it.
        $"create table if not exists contents (name text primary key, edition text not null)",

        // Work for whichever server comes first, and when it is due again.
        $"create table if not exists chores (name text primary key, due bigint not null)",
    ];

    /// <summary>Changes with the statements.</summary>
    public static string Edition { get; } =
        Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(string.Join('\n', Statements.Select(static s => s.Format)))), 0, 10);
}
