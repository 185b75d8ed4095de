using System.Data.Common;
using Microsoft.Data.Sqlite;
using Npgsql;

namespace Brackenride.Online;

/// <summary>The database of the race service: a SQLite file, or PostgreSQL when many play.</summary>
public sealed class Store : IDisposable
{
    const int Attempts = 5;

    readonly DbDataSource _source;
    readonly bool _isFile;
    readonly SemaphoreSlim _writer = new(1);

    /// <param name="database">A file's path, or a connection string of PostgreSQL ("Host=…").</param>
    public Store(string database)
    {
        _isFile = !database.Contains("Host=", StringComparison.OrdinalIgnoreCase);
        _source = _isFile
            ? SqliteFactory.Instance.CreateDataSource(new SqliteConnectionStringBuilder { DataSource = database }.ConnectionString)
            : NpgsqlDataSource.Create(database + ";Max Auto Prepare=100");
        if (_isFile) Read(static db => db.Run($"pragma journal_mode = wal"));
        Write(db =>
        {
            // Servers that start together must not create the same table at once.
            if (!_isFile) db.Run($"select pg_advisory_xact_lock(1)");
            foreach (var statement in Schema.Statements) db.Run(statement);
            return true;
        });
    }

    internal T Read<T>(Func<Db, T> work)
    {
        using var connection = Open();
        return work(new Db(connection, null));
    }

    /// <summary>All of the work is stored when this returns, or nothing of it.</summary>
    internal T Write<T>(Func<Db, T> work)
    {
        if (!_isFile) return Commit(work);
        // SQLite has one writer. These waiters are served in the order in which they came; with a lock, some wait long.
        _writer.WaitAsync().GetAwaiter().GetResult();
        try { return Commit(work); }
        finally { _writer.Release(); }
    }

    T Commit<T>(Func<Db, T> work)
    {
        for (var attempt = 1; ; attempt++)
        {
            try
            {
                using var connection = Open();
                using var transaction = connection.BeginTransaction();
                var result = work(new Db(connection, transaction));
                transaction.Commit();
                return result;
            }
            catch (DbException error) when (error.IsTransient && attempt < Attempts)
            {
                // Two wanted the same rows in another order, and this one gave way.
            }
        }
    }

    DbConnection Open()
    {
        var connection = _source.OpenConnection();
        // A power cut may cost the last moments, the end of the program nothing.
        if (_isFile) new Db(connection, null).Run($"pragma synchronous = normal; pragma busy_timeout = 5000");
        return connection;
    }

    public void Dispose()
    {
        _source.Dispose();
        if (_isFile) SqliteConnection.ClearAllPools();
        _writer.Dispose();
    }
}
